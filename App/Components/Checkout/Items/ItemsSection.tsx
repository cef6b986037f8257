/*
 * Sums up the order on the checkout page as a row of pictures, with a "Details" button that opens
 * the full list. The strip and the sheet get the same `items`, so they agree on what is ordered.
 */
import { tailwind } from "@lib/pure/tailwind";
import { useRef } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { Text } from "../../DesignSystem/Text/Text";
import { Section } from "../Section";
import { SectionButton } from "../SectionButton";
import type { LineItem } from "./Item";
import { ItemCarousel } from "./ItemCarousel";
import { ItemsSheet } from "./ItemsSheet";

type ItemsSectionProps = { items?: readonly LineItem[]; style?: StyleProp<ViewStyle> };

/** The pictures of what is ordered, and a sheet that tells the rest. */
export function ItemsSection({ items, style }: ItemsSectionProps) {
  // Shared by the button, which opens the sheet, and by the sheet's `onClose`, which closes it.
  // The sheet doesn't close itself from its header, so without that callback the back button would
  // do nothing.
  const sheet = useRef<PageSheetHandle>(null);
  return (
    <>
      <Section style={style}>
        <View style={tailwind`px-[5px] pb-[10px]`}>
          <View style={tailwind`flex-row items-center justify-between`}>
            <Text fontWeight="semibold">Your order</Text>
            <SectionButton
              title="Details"
              titleStyle={tailwind`font-semibold`}
              onPress={() => sheet.current?.open()}
            />
          </View>
          <ItemCarousel items={items} />
        </View>
      </Section>
      <ItemsSheet ref={sheet} items={items} onClose={() => sheet.current?.close()} />
    </>
  );
}
