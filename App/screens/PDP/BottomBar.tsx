/*
 * Draws the strip with the add button and the wishlist heart, below an optional note for preorders
 * and backorders. It keeps no state of its own: the selection, the count of chosen members and the
 * running add come from the page, which also handles the press.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import { Text } from "@components/DesignSystem/Text/Text";
import { hasShownPrice } from "@components/PDP/hasShownPrice";
import { ProductHeart } from "@components/PDP/ProductHeart";
import type { ProductSelection } from "@components/PDP/useVariationSheet";
import type { DisplayTemplate } from "@domain/content";
import type { Product } from "@domain/product/Product";
import { ProductAvailabilityEnum } from "@domain/product/ProductAvailabilityEnum";
import { isSoldOut } from "@domain/product/stock";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

type BottomBarProps = {
  product: Product;
  selection: ProductSelection;
  /** How many members of a set are chosen. */
  chosenMembers: number;
  isAdding: boolean;
  onAddPress: () => void;
  template?: DisplayTemplate;
};

/**
 * Translation keys by availability type. Types without an entry have no note, hence `Partial`.
 */
const notes: Partial<Record<string, string>> = {
  [ProductAvailabilityEnum.PREORDER]: "pdp.preorderInfo",
  [ProductAvailabilityEnum.BACKORDER]: "pdp.backorderInfo",
};

/** Stays at the screen's foot: into the bag, or onto the wishlist. */
export function BottomBar(props: BottomBarProps) {
  const { product, selection, chosenMembers, isAdding, onAddPress, template } = props;
  const { t } = useTranslation();
  const note = notes[product.availability?.type ?? ""];
  // Governs the button and the heart together; the note above them doesn't depend on it.
  const isSold = hasShownPrice(product);

  return (
    <View style={tailwind`border-t border-border bg-white`}>
      {note && (
        <Text className="column px-4 pt-3 text-xs" {...testProperties("estimated_msg")}>
          {t(note)}
        </Text>
      )}
      {isSold && (
        <View style={tailwind`column flex-row items-center px-4 py-3`}>
          <Button
            title={selection.getButtonTitle(product.productType?.set ? chosenMembers : undefined)}
            loading={isAdding}
            disabled={isAddDisabled(product, selection, chosenMembers)}
            onPress={onAddPress}
            containerClassName={`flex-1 ${template?.pdp?.addButton ?? ""}`}
            testID="pdp-add-to-bag"
          />
          <ProductHeart product={product} testID="pdp_favorite" />
        </View>
      )}
    </View>
  );
}

/**
 * The order of the cases matters: a set is judged by its count, then a master with open choices
 * stays enabled, and only then does stock decide.
 */
function isAddDisabled(product: Product, selection: ProductSelection, chosenMembers: number) {
  const { productType, availability } = product;
  // No member chosen disables the button, one is enough to enable it. Whether the chosen members
  // are complete and in stock is checked on press, in the page's `linesOfSet`.
  if (productType?.set) return chosenMembers === 0;
  // With something left to choose, the button leads there.
  if (productType?.master && !selection.areAllVariationsAreSelected(product)) return false;
  // Reached by products without variations and by masters whose attributes are all chosen.
  return selection.outOfStock || isSoldOut(availability);
}
