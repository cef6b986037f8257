/*
 * Shows products by id in a sheet that the parent drives through a ref: open stores the ids and
 * raises the sheet, and each row is then built from what the bag knows about its id. Both ways
 * out, to the gifts and to the bag, run through leaveTo, which closes the sheet first and moves on
 * after a fixed wait.
 */
import { useBag } from "@domain/bag";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { SafeAreaView } from "react-native-safe-area-context";
import { Button } from "../../DesignSystem/Button/Button";
import { Loader } from "../../DesignSystem/Loader/Loader";
import PageSheet, { type PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { Text } from "../../DesignSystem/Text/Text";
import { AddedProduct } from "./AddedProduct";

export type AddedToBagSheetHandle = {
  /** Shows these products, in this order. */
  open: (productIds: readonly string[]) => void;
  close: () => void;
};

type AddedToBagSheetProps = {
  ref?: Ref<AddedToBagSheetHandle>;
  /** Called when the sheet has left. */
  onGoToBagPress?: () => void;
};

/** More rows than these scroll. */
const ROWS_IN_VIEW = 4;
/**
 * A plain timer in milliseconds: the sheet does not report here when it has finished closing.
 */
const CLOSING_MS = 300;

/** What has just been put into the bag, and the way there. */
export function AddedToBagSheet({ ref, onGoToBagPress }: AddedToBagSheetProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const bag = useBag();
  const sheet = useRef<PageSheetHandle>(null);
  // The ids stay after closing; the next open replaces the whole list.
  const [productIds, setProductIds] = useState<readonly string[]>([]);

  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({
    open(ids) {
      setProductIds(ids);
      sheet.current?.open();
    },
    close,
  }));

  // Closing comes first, so that the next screen does not open while the sheet is still up.
  // Without a callback the sheet just closes.
  const leaveTo = (next?: () => void) => {
    close();
    setTimeout(() => next?.(), CLOSING_MS);
  };

  const renderProduct = ({ item: productId }: { item: string }) => {
    // Two lookups decide on the gift: product id to offer, then offer id to the gifts chosen for
    // it. No offer gives undefined and no gift part in the row; an offer with no gifts, or a size
    // of 0, is "open"; a size of 1 or more is "chosen".
    const offer = bag.bonusDiscountLineItemByProductId[productId];
    const gifts = offer && bag.appliedBonusProductsByBonusDiscountLineItemId[offer.id];
    // The basket itself knows no more than the name.
    const name = bag.bag?.productItems?.find((line) => line.productId === productId)?.productName;
    const selectGift = (bonusDiscountLineItemId: string) =>
      leaveTo(() => navigation.navigate(Routes.SelectGift, { bonusDiscountLineItemId }));
    // Until the details of a product are there, the row makes do with the name from the basket
    // line.
    return (
      <AddedProduct
        product={bag.productDetailsById[productId] ?? { name }}
        gift={offer && (gifts?.size ? "chosen" : "open")}
        onSelectGiftPress={() => offer && selectGift(offer.id)}
      />
    );
  };

  // While the bag loads, the list is kept empty although the ids are set, as the Loader is what an
  // empty list shows.
  return (
    <PageSheet
      ref={sheet}
      adjustToContentHeight={productIds.length <= ROWS_IN_VIEW}
      aria-label={t("addedToBag")}
      HeaderComponent={
        <Text
          role="heading"
          className="px-4 pb-4 pt-8 text-center uppercase"
          {...testProperties("added-to-bag-title")}
        >
          {t("addedToBag")}
        </Text>
      }
      flatListProps={{
        data: bag.isLoading ? [] : productIds,
        // The index keeps keys apart when one product comes twice: ["a", "a"] gives "0 a" and "1
        // a".
        keyExtractor: (id, index) => `${index} ${id}`,
        renderItem: renderProduct,
        ListEmptyComponent: <Loader containerClassName="my-12" />,
      }}
      FooterComponent={
        <SafeAreaView edges={["bottom"]} style={tailwind`px-4 pt-2`}>
          <Button
            title={t("goToBag")}
            onPress={() => leaveTo(onGoToBagPress)}
            containerClassName="mb-4"
            testID="go-to-bag-button"
          />
        </SafeAreaView>
      }
    />
  );
}
