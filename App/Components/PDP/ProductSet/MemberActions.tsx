import type { Product } from "@domain/product/Product";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Button } from "../../DesignSystem/Button/Button";
import { ProductHeart } from "../ProductHeart";

type MemberActionsProps = {
  product: Product;
  isChosen: boolean;
  isOutOfStock: boolean;
  onSelect: () => void;
  onRemove: () => void;
};

/** Takes a member of a set into the choice or out of it, and onto the wishlist. */
export function MemberActions({ product, isChosen, isOutOfStock, onSelect, onRemove }: MemberActionsProps) {
  const { t } = useTranslation();
  return (
    <View style={tailwind`mt-6 flex-row items-center`}>
      {isChosen ? (
        // Also when it is sold out: else it could not be left out of the set any more.
        <Button
          title={t("pdp.set.remove")}
          variant="tertiary"
          onPress={onRemove}
          containerClassName="flex-1"
          testID="set_remove"
        />
      ) : (
        <Button
          title={t(isOutOfStock ? "pdp.outOfStock" : "pdp.set.select")}
          disabled={isOutOfStock && !product.productType?.master}
          onPress={onSelect}
          containerClassName="flex-1"
          testID="set_select"
        />
      )}
      <ProductHeart product={product} testID="set_favorite" />
    </View>
  );
}
