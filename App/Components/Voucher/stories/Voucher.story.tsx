import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/noop";
import { useRef } from "react";
import { Button } from "react-native";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { EmptyVoucher } from "../EmptyVoucher";
import { NewVoucherSheet } from "../NewVoucherSheet";
import { VoucherCard } from "../VoucherCard";

const vouchers = [
  { id: "1", name: "Free", image: "", url: "https://example.com/free" },
  { id: "2", name: "50% OFF", image: "", url: "https://example.com/half" },
];

function Opening() {
  const sheet = useRef<PageSheetHandle>(null);
  return (
    <>
      <Button title="open" onPress={() => sheet.current?.open()} />
      <NewVoucherSheet ref={sheet} onSubmit={noop} />
    </>
  );
}

export default {
  group: "Voucher",
  stories: {
    EmptyVoucher: () => (
      <Story>
        <UseCase text="Default">
          <EmptyVoucher />
        </UseCase>
      </Story>
    ),
    NewVoucherSheet: () => (
      <Story>
        <UseCase text="Default">
          <Opening />
        </UseCase>
      </Story>
    ),
    VoucherCard: () => (
      <Story>
        <UseCase text="Default">
          <VoucherCard items={vouchers} onPressVoucher={noop} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
