/*
 * Lays texts and an optional call to action over a picture, with a press layer filling the space
 * behind them. The texts let touches through to that layer and their container takes none itself,
 * while the call to action still receives its own. Changing the order or the pointerEvents would
 * break this split.
 */
import { tailwind } from "@lib/pure/tailwind";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CaptionedPicture, legible } from "../shared/CaptionedPicture";
import { Copy } from "../shared/Copy";

export type ImageBannerProps = {
  imageURI: string;
  browText?: string;
  /**
   * Also names the press layer for screen readers; browText and then bodyText step in when it is
   * empty.
   */
  headerTitle?: string;
  bodyText?: string;
};

type Props = ImageBannerProps & {
  /**
   * Called without the press event. When it is left out, no press layer is drawn.
   */
  onPress?: () => void;
  /** The call to action. */
  children?: ReactNode;
};

/** What the banners of a picture with texts have in common. */
export const ImageBanner = ({ imageURI, browText, headerTitle, bodyText, onPress, children }: Props) => (
  <CaptionedPicture image_url={imageURI}>
    {/* Beside the call to action, not around it: screen readers reach both. */}
    {onPress && (
      <Pressable
        role="button"
        aria-label={headerTitle || browText || bodyText}
        onPress={() => onPress()}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && tailwind`bg-white/10`]}
      />
    )}
    <View pointerEvents="box-none" style={tailwind`items-start px-4 py-6`}>
      <View pointerEvents="none">
        <Copy look="caption" style={legible}>
          {browText}
        </Copy>
        <Copy look="title" white style={legible} className="mt-1">
          {headerTitle}
        </Copy>
        <Copy look="body" white style={legible} className="mt-1">
          {bodyText}
        </Copy>
      </View>
      {children}
    </View>
  </CaptionedPicture>
);
