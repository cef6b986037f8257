/*
 * Draws a category as a square button with its name across the foot of its picture. The layers
 * depend on their order: the picture comes first and the gradient with the name over it.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { ImageWithLogoPlaceholder } from "@components/Product/ImageWithLogoPlaceholder";
import { displayName } from "@domain/category/categoryNames";
import type { MergedCategory } from "@domain/category/MergedCategory";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { LinearGradient } from "expo-linear-gradient";
import { Pressable } from "react-native";

/** Under the name, which is white also on a light picture. */
const shade = ["rgba(0, 0, 0, 0)", "rgba(0, 0, 0, 0.15)", "rgba(0, 0, 0, 0.55)"] as const;

/**
 * `side` is both width and height, and `index` just names the tile for tests, as in "category0".
 */
type CategoryTileProps = { category: MergedCategory; index: number; side: number; onPress: () => void };

/**
 * Without a picture the ground is black, so the white name stays readable. `!!` turns an empty
 * image string into false, as React Native can't render a bare string outside a text element.
 */
export const CategoryTile = ({ category, index, side, onPress }: CategoryTileProps) => (
  <Pressable
    role="button"
    {...testProperties(`category${index}`)}
    onPress={onPress}
    style={[tailwind.style(category.image ? "bg-background" : "bg-black"), { width: side, height: side }]}
  >
    {!!category.image && <ImageWithLogoPlaceholder source={category.image} resizeMode="cover" />}
    <LinearGradient colors={shade} style={tailwind`absolute inset-x-0 bottom-0 px-1 pb-3 pt-12`}>
      <Text numberOfLines={2} fontWeight="medium" className="text-center text-sm text-white">
        {displayName(category)}
      </Text>
    </LinearGradient>
  </Pressable>
);
