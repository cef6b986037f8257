/*
 * Arranges tiles in two columns under a title, with a square picture, up to three texts and an
 * optional link in each. The parent works out which row a tile is in, and TileContent uses that
 * for the space below its link. The picture and the link are siblings that share one handler, so
 * either press reports the tile's cta_url.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { ImageWithLogoPlaceholder } from "../../Product/ImageWithLogoPlaceholder";
import { Copy } from "../shared/Copy";
import { CtaLink } from "../shared/CtaLink";
import { OptionalPressable } from "../shared/OptionalPressable";

type Tile = {
  image_url?: string;
  label?: string;
  browText?: string;
  title?: string;
  /**
   * Enough to show the link, even without a cta_url; a press then hands over undefined.
   */
  cta_text?: string;
  cta_url?: string;
};

type Vertical2ColumnsGridLayoutProps = {
  title?: string;
  items?: Tile[];
  onPress?: (url?: string) => void;
};

export function Vertical2ColumnsGridLayout({ title, items, onPress }: Vertical2ColumnsGridLayoutProps) {
  const tiles = items ?? [];
  const rowOf = (index: number) => Math.floor(index / 2);
  // With five tiles the last index, 4, is in row 2, so tile 4 alone is in the last row and tile 3,
  // in row 1, is not. With no tiles this is -1, which is never compared.
  const lastRow = rowOf(tiles.length - 1);

  // Tiles are exactly half the width, so a horizontal gap would push the second one onto the next
  // line. The line between the columns is therefore a pixel of padding on the even tiles.
  return (
    <View>
      <Copy look="title" className="p-4">
        {title}
      </Copy>
      <View style={tailwind`flex-row flex-wrap gap-y-px`}>
        {tiles.map((tile, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a tile is nothing but its place
          <View key={index} style={tailwind.style("w-1/2", index % 2 === 0 && "pr-px")}>
            <TileContent {...tile} isInLastRow={rowOf(index) === lastRow} onPress={onPress} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Tiles in the last row leave out the margin below their link, which separates the other rows.
 */
type TileContentProps = Tile & Pick<Vertical2ColumnsGridLayoutProps, "onPress"> & { isInLastRow: boolean };

function TileContent({
  image_url,
  label,
  browText,
  title,
  cta_text,
  cta_url,
  isInLastRow,
  onPress,
}: TileContentProps) {
  const open = onPress && (() => onPress(cta_url));
  // The picture has no text of its own, so its label is the title, or else the label or the brow
  // text.
  return (
    <>
      <OptionalPressable
        onPress={open}
        hasButton={Boolean(cta_text)}
        aria-label={title || label || browText}
        style={tailwind`aspect-square min-h-[178px] w-full bg-background`}
      >
        <ImageWithLogoPlaceholder source={image_url} resizeMode="cover" />
      </OptionalPressable>
      <Copy look="caption" centered className="mt-3 px-2 text-black">
        {label}
      </Copy>
      <Copy look="caption" fontWeight="regular" centered className="mt-2 px-2">
        {browText}
      </Copy>
      <Copy look="body" centered className="mt-1 px-2 uppercase">
        {title}
      </Copy>
      {!!cta_text && (
        <CtaLink
          title={cta_text}
          onPress={open}
          centered
          className={isInLastRow ? "mt-3 px-2" : "mt-3 mb-6 px-2"}
          titleClassName="text-center"
        />
      )}
    </>
  );
}
