/*
 * Offers a list of options in a sheet that the parent opens and closes through a ref. A press on a
 * row only moves the mark, which is state of this component; the parent hears of it when OK is
 * pressed. The mark is checked against the options on every render, so what is confirmed is an
 * option still on offer.
 */
import { tailwind } from "@lib/pure/tailwind";
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView } from "react-native";
import { useSafeAreaFrame } from "react-native-safe-area-context";
import { Button } from "../DesignSystem/Button/Button";
import GesturePageSheet, {
  type GesturePageSheetHandle,
} from "../DesignSystem/GesturePageSheet/GesturePageSheet";
import { Text } from "../DesignSystem/Text/Text";
import { SortItem, type SortOption } from "./SortItem";

export type OrdersFilterSheetHandle = Pick<GesturePageSheetHandle, "open" | "close">;

type OrdersFilterSheetProps = {
  ref?: Ref<OrdersFilterSheetHandle>;
  data: readonly SortOption[];
  /** The id that is marked at first. */
  value?: string;
  /**
   * Called on OK alone, also when the mark was not moved.
   */
  onSelectSortId: (id: string) => void;
};

/** Marks a choice, which counts once it is confirmed. */
export function OrdersFilterSheet({ ref, data, value, onSelectSortId }: OrdersFilterSheetProps) {
  const { t } = useTranslation();
  // Limits the list to 60% of the frame, 480 of 800 for instance, so the heading and the button
  // keep their room and a long list scrolls.
  const { height } = useSafeAreaFrame();
  const sheet = useRef<GesturePageSheetHandle>(null);
  // The prop is read on the first render only; later changes of it do not move the mark. If the
  // marked id is no longer among the options, the first option counts as marked.
  const [marked, setMarked] = useState(value);
  // A year may be gone with its orders.
  const selectedId = data.some(({ id }) => id === marked) ? marked : data[0]?.id;

  // Passes on just these two calls, looked up at the time of the call, when the inner sheet has
  // been mounted.
  useImperativeHandle(ref, () => ({
    open: () => sheet.current?.open(),
    close: () => sheet.current?.close(),
  }));

  // With no options there is no id, and OK does no more than close the sheet.
  const confirm = () => {
    sheet.current?.close();
    if (selectedId) onSelectSortId(selectedId);
  };

  return (
    <GesturePageSheet ref={sheet} adjustToContentHeight aria-label={t("account.orders.order_date")}>
      <Text role="heading" fontWeight="medium" className="px-4 pt-3 pb-4 text-center uppercase">
        {t("account.orders.order_date")}
      </Text>
      <ScrollView
        role="radiogroup"
        aria-label={t("account.orders.order_date")}
        showsVerticalScrollIndicator={false}
        style={[tailwind`grow-0`, { maxHeight: height * 0.6 }]}
      >
        {data.map((option) => (
          <SortItem
            key={option.id}
            data={option}
            selectedId={selectedId}
            onSelectSortId={({ id }) => setMarked(id)}
            containerStyle="border-b border-gray16"
          />
        ))}
      </ScrollView>
      <Button title="OK" onPress={confirm} containerClassName="m-4" />
    </GesturePageSheet>
  );
}
