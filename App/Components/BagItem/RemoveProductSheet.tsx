/*
 * Asks the shopper to confirm before a product leaves the bag. The owner opens the sheet through
 * the ref and passes the product to show; either button closes the sheet and then reports the
 * choice. Nothing is removed here: that is left to the confirm callback.
 */
import type { BasketProduct } from "@domain/bag/Basket";
import { tailwind } from "@lib/pure/tailwind";
import { BagScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { type Ref, useImperativeHandle, useRef } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { Button } from "../DesignSystem/Button/Button";
import PageSheet, { type PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { Text } from "../DesignSystem/Text/Text";
import { SimpleProductItem } from "../Product/SimpleProductItem";

type RemoveProductSheetProps = {
  ref?: Ref<PageSheetHandle>;
  product?: Partial<BasketProduct> | null;
  onConfirmPress?: () => void;
  /**
   * Runs from the cancel button alone: the sheet itself is given no handler for being closed in
   * another way.
   */
  onCancelPress?: () => void;
};

export function RemoveProductSheet({ ref, product, onConfirmPress, onCancelPress }: RemoveProductSheetProps) {
  const { t } = useTranslation();
  // The component needs its own handle, because its buttons close the sheet even when the owner
  // passes no ref.
  const sheet = useRef<PageSheetHandle>(null);
  // The owner gets a small handle that forwards to the inner one. It looks up the current sheet at
  // each call, so a call while no sheet is mounted does nothing.
  useImperativeHandle(ref, () => ({
    open: () => sheet.current?.open(),
    close: () => sheet.current?.close(),
  }));

  // Builds a press handler for either button. The sheet is told to close before the callback runs,
  // so a callback that throws can't keep it from closing; a missing callback just closes it.
  const closeAnd = (then?: () => void) => () => {
    sheet.current?.close();
    then?.();
  };

  return (
    <PageSheet ref={sheet} adjustToContentHeight aria-label={t("bag.removeSheet.title")}>
      <SafeAreaView edges={["bottom"]} style={tailwind`px-4 pb-4 pt-2`}>
        <Text
          role="heading"
          className="text-center text-lg uppercase"
          {...testProperties(BagScreenIds.productRemoveSheetTitleValue)}
        >
          {t("bag.removeSheet.title")}
        </Text>
        <Text
          className="mt-2 text-center text-sm"
          {...testProperties(BagScreenIds.productRemoveSheetMessageValue)}
        >
          {t("bag.removeSheet.message")}
        </Text>
        <SimpleProductItem product={product} containerClassName="my-6" />
        <View style={tailwind`mb-6 h-px bg-border`} />
        <Button title={t("confirm")} onPress={closeAnd(onConfirmPress)} testID="confirm-button" />
        <Button
          title={t("cancel")}
          variant="tertiary"
          onPress={closeAnd(onCancelPress)}
          containerClassName="mt-2"
          testID={BagScreenIds.productRemoveSheetCancelButton}
        />
      </SafeAreaView>
    </PageSheet>
  );
}
