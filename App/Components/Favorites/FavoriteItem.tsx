/*
 * Draws one wishlist product as a card: the product as a link, and below it a button for removal
 * and one for adding to the bag. The actions themselves belong to the parent, which gets them
 * through callbacks and reports the progress of adding through loading and disabled. The card
 * itself tracks only a running removal, from the press until the parent calls done.
 */
import type { Product } from "@domain/product/Product";
import { asOpened } from "@domain/product/selection/asChosen";
import { useProductDetails } from "@domain/product/useProductDetails";
import { useLargeText } from "@hooks/useLargeText";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View } from "react-native";
import type { ClassInput } from "twrnc";
import { Button } from "../DesignSystem/Button/Button";
import { Icon } from "../DesignSystem/Icon/Icon";
import { Spinner } from "../DesignSystem/Spinner/Spinner";
import { Text } from "../DesignSystem/Text/Text";
import { SimpleProductItem } from "../Product/SimpleProductItem";

export type FavoriteItemProps = {
  product: Product;
  /** Its place on the wishlist; empty until the server has given it one. */
  itemId?: string;
  /**
   * Not called for a product that is out of stock, as the link is disabled then.
   */
  onPress?: (product: Product) => void;
  onAddToBagPress?: (product: Product) => void;
  /** `done` is to be called when the removal has come to an end, good or bad. */
  onRemovePress?: (itemId: string, done: () => void) => void;
  /** Nothing can be added now. */
  disabled?: boolean;
  /** The product is on its way into the bag. */
  loading?: boolean;
  containerClassName?: ClassInput;
  testID?: string;
};

/** A product of the wishlist, with the ways off the list and into the bag. */
export function FavoriteItem(props: FavoriteItemProps) {
  const { product, itemId, onPress, onAddToBagPress, onRemovePress, disabled, loading, testID } = props;
  const { t } = useTranslation();
  // Being out of stock blocks opening and adding, but not removal.
  const { isOutOfStock } = useProductDetails(product);
  const [isRemoving, setRemoving] = useState(false);
  // With large text the buttons are stacked, and the reversed column puts adding above removal.
  // Otherwise they share a row, with flex-1 for removal and flex-2 for adding.
  const isLarge = useLargeText();
  // For the testID "favitem0" and the name "remove" this gives "favitem0-remove"; without a testID
  // it stays undefined instead of becoming "undefined-remove".
  const part = (name: string) => testID && `${testID}-${name}`;

  function remove() {
    // The button is already disabled without an itemId, but not without onRemovePress; in that
    // case the press ends here and no spinner starts.
    if (!itemId || !onRemovePress) return;
    // Has to come before the callback: if the parent calls done at once, the last update is still
    // false. In the other order the spinner would stay.
    setRemoving(true);
    // If done is never called, the button stays busy and disabled for as long as this card is
    // mounted.
    onRemovePress(itemId, () => setRemoving(false));
  }

  return (
    <View
      role="group"
      aria-label={product.name ?? undefined}
      style={tailwind.style("bg-white p-4", props.containerClassName)}
      {...testProperties(testID)}
    >
      <TouchableOpacity
        accessibilityRole="link"
        activeOpacity={0.8}
        disabled={isOutOfStock}
        onPress={() => onPress?.(product)}
      >
        <SimpleProductItem product={asOpened(product)} testID={testID} />
      </TouchableOpacity>
      <View style={tailwind`my-4 h-px bg-border`} />
      <View style={tailwind.style("gap-4", isLarge ? "flex-col-reverse" : "flex-row items-center")}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-busy={isRemoving}
          disabled={isRemoving || !itemId}
          onPress={remove}
          style={tailwind.style("min-h-12 flex-row items-center justify-center gap-1", !isLarge && "flex-1")}
          {...testProperties(part("remove"), true)}
        >
          {isRemoving ? (
            <Spinner loading />
          ) : (
            <>
              <Icon iconName="CloseSmall" />
              <Text className="shrink text-xs">{t("bag.button.remove")}</Text>
            </>
          )}
        </TouchableOpacity>
        <Button
          title={t("pdp.addToBag")}
          disabled={isOutOfStock || disabled}
          loading={loading}
          onPress={() => onAddToBagPress?.(product)}
          containerClassName={!isLarge && "flex-2"}
          testID={part("addtobag")}
        />
      </View>
    </View>
  );
}
