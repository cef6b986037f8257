/*
 * Divides the screen's width among the items and draws each as a picture with two texts over it
 * and, where it has one, a link below. The width of a picture follows from the number of items, so
 * adding an item makes them all narrower.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Metrics } from "@themes/Metrics";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { CaptionedPicture } from "../shared/CaptionedPicture";
import { Copy } from "../shared/Copy";
import { CtaLink } from "../shared/CtaLink";
import { partIds } from "../shared/partIds";

/**
 * An empty `cta` counts as none: that column gets no link.
 */
type ColumnItem = { image_url?: string; top_text?: string; bottom_text?: string; cta?: string };

type ThreeColumnsProps<Item extends ColumnItem> = {
  data: readonly Item[];
  title?: string;
  /**
   * Called by the link alone, with the whole item, including fields that the caller's type adds.
   */
  onPress?: (item: Item) => void;
  testID?: string;
  containerClassName?: ClassInput;
  rowClassName?: ClassInput;
  itemClassName?: ClassInput;
};

/** One column for each item, however many. */
export function ThreeColumns<Item extends ColumnItem>({
  data,
  title,
  onPress,
  testID,
  containerClassName,
  rowClassName,
  itemClassName,
}: ThreeColumnsProps<Item>) {
  // Covers data that is missing at run time, although the type requires it.
  const items = data ?? [];
  // Takes off 2 for each boundary between columns: three items on a screen 390 wide give (390 - 4)
  // / 3, about 128.7, and a single one gets all 390. An empty list divides by zero and gives
  // `Infinity`, which goes unused as no column is drawn.
  const width = (Metrics.screenWidth - 2 * (items.length - 1)) / items.length;
  // Only the heading's id depends on `testID`. Those within the columns are fixed and repeat in
  // each, so a test finds as many matches as there are columns.
  return (
    <View style={tailwind.style("bg-white py-6", containerClassName)}>
      <Copy look="title" centered className="mx-4 mb-4" testID={partIds(testID)("3col_title")}>
        {title}
      </Copy>
      <View style={tailwind.style("flex-row", rowClassName)}>
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a column is nothing but its place
          <View key={index} style={tailwind.style("flex-1 items-center", itemClassName)}>
            <CaptionedPicture image_url={item.image_url} width={width} imageTestID="fit-image">
              <View style={tailwind`grow items-center justify-center p-1`}>
                <Copy look="body" white centered className="text-xs" testID="top-text">
                  {item.top_text}
                </Copy>
                <Copy look="body" centered className="text-lg text-accent" testID="bottom-text">
                  {item.bottom_text}
                </Copy>
              </View>
            </CaptionedPicture>
            {!!item.cta && (
              <CtaLink
                title={item.cta}
                onPress={() => onPress?.(item)}
                centered
                className="mt-2"
                testID="cta"
              />
            )}
          </View>
        ))}
      </View>
    </View>
  );
}
