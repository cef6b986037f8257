/*
 * Draws the two actions under a line of the bag: removing it and, where a wishlist handler is
 * given, moving it in or out of the favorites. It keeps no state, so presses go straight to the
 * owner's callbacks and the result comes back through the properties. The wishlist label and the
 * heart inside it lead to the same callback, but only the label's press is held back by the
 * disabled flag.
 */
import { tailwind } from "@lib/pure/tailwind";
import { BagScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { Pressable, TouchableOpacity, View } from "react-native";
import { Icon } from "../DesignSystem/Icon/Icon";
import { Text } from "../DesignSystem/Text/Text";
import { Heart } from "../Product/Heart";

type ItemActionsProps = {
  /**
   * Stops the remove button and the press on the wishlist label, and greys both.
   */
  disabled: boolean;
  onRemovePress: () => void;
  /**
   * Sets the heart and the wording together: true offers removal from the favorites, false offers
   * adding.
   */
  favorited: boolean;
  /** Absent: this product can't go on the wishlist. */
  onFavoritePress?: () => void;
};

export function ItemActions({ disabled, onRemovePress, favorited, onFavoritePress }: ItemActionsProps) {
  const { t } = useTranslation();
  // One class for the cross, its label and the wishlist label, so that they change colour
  // together.
  const look = disabled ? "text-disabled-text" : "text-black";
  return (
    <View style={tailwind`-my-3 min-h-12 flex-row items-center justify-between gap-4`}>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={disabled}
        onPress={onRemovePress}
        style={tailwind`-ml-1 min-h-12 flex-row items-center gap-1`}
        {...testProperties(BagScreenIds.productRemoveAction, true)}
      >
        <Icon iconName="CloseSmall" className={look} />
        <Text className={["text-xs", look]}>{t("bag.button.remove")}</Text>
      </TouchableOpacity>
      {onFavoritePress && (
        <Pressable
          // For a screen reader there is the heart alone, which does the same.
          accessible={false}
          tabIndex={-1}
          onPress={disabled ? undefined : onFavoritePress}
          style={tailwind`min-h-12 shrink flex-row items-center`}
          {...testProperties(BagScreenIds.productMoveToFavoritesAction)}
        >
          {/* The wishlist is no part of the bag: its heart works while the bag is changing. */}
          <Heart active={favorited} onPress={onFavoritePress} testID="bag-product-move-to-favorite" />
          <Text aria-hidden className={["shrink text-xs", look]}>
            {t(favorited ? "bag.button.fav.remove" : "bag.button.fav.add")}
          </Text>
        </Pressable>
      )}
    </View>
  );
}
