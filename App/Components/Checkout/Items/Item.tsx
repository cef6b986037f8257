/*
 * Draws one ordered product as a row: picture, name, brand, prices, colour, size and quantity. The
 * order line gives the amounts, while `details` gives what depends on the chosen variant. `nameOf`
 * turns the chosen colour and size values into names, and the helpers from `pictureOf` find the
 * picture and the swatch. A line without `details` still renders, with no picture and no size.
 */
import type { OcapiProductDetails } from "@domain/product/mapOcapiProduct";
import { tailwind } from "@lib/pure/tailwind";
import { LinearGradient } from "expo-linear-gradient";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Color } from "../../BagItem/Color";
import { Img } from "../../BagItem/Img";
import { Name } from "../../BagItem/Name";
import { Price } from "../../BagItem/Price";
import { Text } from "../../DesignSystem/Text/Text";
import { chosenColorOf, pictureOf } from "./pictureOf";

/** One line of an order. */
export type LineItem = {
  /**
   * Serves as the React key in the lists of lines, so it must be unique within an order.
   */
  itemId: string;
  productName?: string;
  brand?: string;
  quantity?: number;
  /** Of the whole line, before and after its own discounts. */
  price?: number;
  /**
   * Equal to `price` when the line has no discount; the row then shows one amount. With 25 and 20
   * it shows both.
   */
  priceAfterItemDiscount?: number;
  /** None for a product that is no longer sold. */
  details?: Partial<OcapiProductDetails>;
};

/**
 * All members are optional, so a row can be drawn from an incomplete line.
 */
type ItemProps = Partial<LineItem> & { style?: StyleProp<ViewStyle> };

export const gradientColors = ["#efefee", "#e0e0df", "#a8a7a4"] as const;

/**
 * Finds the display name for a chosen value: "02" among Red "01" and Blue "02" gives "Blue".
 * Without a list or a match it gives undefined.
 */
const nameOf = (choices: { value: string; name?: string }[] | undefined, chosen: string | undefined) =>
  choices?.find(({ value }) => value === chosen)?.name;

export function Item({
  productName,
  brand,
  quantity,
  price,
  priceAfterItemDiscount,
  details,
  style,
}: ItemProps) {
  const { color, size } = details?.variationValues ?? {};
  // Decides about the dash too: an unknown size leaves out both, so no dash trails the colour.
  const sizeName = nameOf(details?.sizes, size);
  return (
    <View style={[tailwind`min-h-[100px] w-full flex-row pl-[15px]`, style]}>
      <LinearGradient
        colors={gradientColors}
        style={tailwind`mr-[15px] h-[85px] w-[85px] overflow-hidden rounded-[5px]`}
      >
        <Img src={pictureOf(details)} />
      </LinearGradient>
      <View style={tailwind`shrink grow basis-0 gap-1 border-b border-gray5 pb-[10px] pr-[10px]`}>
        <Name text={productName} style={tailwind`font-gotham-book font-normal text-[15px] text-black`} />
        {!!brand && <Text className="text-[13px] text-dark3">{brand}</Text>}
        <Price amount={priceAfterItemDiscount} originalPrice={price} symbol="$" />
        <View style={tailwind`flex-row flex-wrap items-center`}>
          <Color name={nameOf(details?.variationColors, color)} img={chosenColorOf(details)?.swatch} />
          {!!sizeName && (
            <>
              <Text className="mx-[10px]">-</Text>
              <Text className="text-sm">{sizeName}</Text>
            </>
          )}
        </View>
        <Text className="text-[11px] text-dark1">Quantity: {quantity}</Text>
      </View>
    </View>
  );
}
