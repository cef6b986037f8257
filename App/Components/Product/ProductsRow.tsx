import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { FlatList, type FlatListProps, StyleSheet, View } from "react-native";
import type { ClassInput } from "twrnc";
import { Loader } from "../DesignSystem/Loader/Loader";
import { Text } from "../DesignSystem/Text/Text";

type ProductsRowProps<Product> = Pick<FlatListProps<Product>, "renderItem" | "keyExtractor"> & {
  title: string;
  titleClassName?: ClassInput;
  titleTestID: string;
  products?: readonly Product[];
  isLoading: boolean;
};

/** Of every tile: the row knows where each one lies, without drawing and measuring those out of sight. */
export const tileWidth = 160;
const GAP = 12;
const MARGIN = 16;

/** Small product tiles side by side, below their title. Without products there is no title either. */
export function ProductsRow<Product>({
  title,
  titleClassName,
  titleTestID,
  products,
  isLoading,
  ...list
}: ProductsRowProps<Product>) {
  if (!products?.length) return isLoading ? <Loader containerClassName="my-6" /> : null;
  return (
    <View style={tailwind`pt-6 pb-2`}>
      <Text
        role="heading"
        fontWeight="medium"
        className={["mb-4 px-4 text-sm uppercase", titleClassName]}
        {...testProperties(titleTestID)}
      >
        {title}
      </Text>
      <FlatList
        {...list}
        data={products}
        horizontal
        persistentScrollbar
        indicatorStyle="black"
        initialNumToRender={4}
        windowSize={5}
        getItemLayout={(_, index) => ({
          index,
          length: tileWidth,
          offset: MARGIN + index * (tileWidth + GAP),
        })}
        contentContainerStyle={styles.tiles}
      />
    </View>
  );
}

const styles = StyleSheet.create({ tiles: { gap: GAP, paddingHorizontal: MARGIN, paddingBottom: 16 } });
