/*
 * Shows the voucher components in the story browser: the empty state, the sheet for a new code and
 * both list layouts. The lists share fixed samples, and their callbacks do nothing.
 */
import { settings } from "@config/settings";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { useRef } from "react";
import { Button } from "react-native";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { EmptyVoucher } from "../EmptyVoucher";
import { NewVoucherSheet } from "../NewVoucherSheet";
import { Voucher } from "../Voucher";
import { VoucherCard } from "../VoucherCard";

const vouchers = [
  { id: "1", name: "Free", image: "", url: "https://example.com/free" },
  { id: "2", name: "50% OFF", image: "", url: "https://example.com/half" },
];

/**
 * Each id also serves as the name and as part of the picture's file name, so an id added here
 * needs a picture of that name.
 */
const pictured = ["marvosa10", "estrena500"].map((id) => ({
  id,
  name: id,
  image: `${settings.storefrontProduction}/pictures/banner/coupon-${id}.png?w=1080`,
  url: "https://example.com/voucher",
}));

/**
 * Stands in for the sheet's owner: it holds the ref and opens the sheet by a button. The handle is
 * null until the sheet has mounted, hence the optional call.
 */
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
    // The same component with two sets of items. Voucher brings its own side margins.
    Voucher: () => (
      <Story>
        <UseCase text="Default" noPad>
          <Voucher items={vouchers} onPressVoucher={noop} />
        </UseCase>
        <UseCase text="With pictures" noPad>
          <Voucher items={pictured} onPressVoucher={noop} />
        </UseCase>
      </Story>
    ),
    // Uses the same items as the default case of Voucher, so the two layouts can be compared.
    VoucherCard: () => (
      <Story>
        <UseCase text="Default">
          <VoucherCard items={vouchers} onPressVoucher={noop} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
