import { tailwind } from "@lib/pure/tailwind";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { SimpleProductItem } from "../../Product/SimpleProductItem";
import { AddedToBagGiftAddedCallout } from "./AddedToBagGiftAddedCallout";
import { AddedToBagSelectGiftCallout } from "./AddedToBagSelectGiftCallout";

type AddedProductProps = Pick<ComponentProps<typeof SimpleProductItem>, "product"> & {
  /** How it stands with the gift that the product has earned, if any. */
  gift?: "open" | "chosen";
  onSelectGiftPress: () => void;
};

/** A product in the bag, and the gift that it has earned. */
export const AddedProduct = ({ product, gift, onSelectGiftPress }: AddedProductProps) => (
  <View style={tailwind`px-4 py-2`}>
    <SimpleProductItem product={product} />
    {gift && (
      <View style={tailwind`mt-4 gap-4`}>
        <View style={tailwind`h-px bg-border`} />
        {gift === "chosen" ? (
          <AddedToBagGiftAddedCallout />
        ) : (
          <AddedToBagSelectGiftCallout onPress={onSelectGiftPress} />
        )}
      </View>
    )}
  </View>
);
