/*
 * Puts tiles next to each other in one row under a title. A tile has a black panel with two texts
 * and may have a link below it. The tiles share the width equally, and the panels grow to fill the
 * height of the row.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { Copy } from "../shared/Copy";
import { CtaLink } from "../shared/CtaLink";
import type { TextLink } from "./TextLink";

type Tile = { title?: string; subTitle?: string; touchableOpacityConfig?: TextLink };

type HorizontalGridLayoutProps = { title?: string; tiles: Tile[] };

/** Larger words would break within a narrow tile. */
const LARGEST_TYPE = 1.3;

export function HorizontalGridLayout({ title, tiles }: HorizontalGridLayoutProps) {
  // Without tiles the title is dropped as well. The check also covers a missing list, which the
  // type does not allow for.
  if (!tiles?.length) return null;
  // Three tiles on a width of 390 get (390 - 2 * 2) / 3, about 128.7 each. A tile without a link
  // fills its whole height with the black panel.
  return (
    <View>
      <Copy look="title" className="p-4">
        {title}
      </Copy>
      {/* Higher only where long words or large type need it. */}
      <View style={tailwind`min-h-[160px] flex-row gap-0.5`}>
        {tiles.map(({ title, subTitle, touchableOpacityConfig: link }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a tile is nothing but its place
          <View key={index} style={tailwind`flex-1`}>
            <View style={tailwind`grow justify-center bg-black px-1 py-2`}>
              <Copy look="title" centered maxFontSizeMultiplier={LARGEST_TYPE} className="text-accent">
                {title}
              </Copy>
              <Copy
                look="body"
                white
                centered
                maxFontSizeMultiplier={LARGEST_TYPE}
                className="text-xs uppercase"
              >
                {subTitle}
              </Copy>
            </View>
            {!!link?.title && (
              <CtaLink {...link} centered className="px-2 py-3" titleClassName="text-center" />
            )}
          </View>
        ))}
      </View>
    </View>
  );
}
