/*
 * Layers a background picture, a smaller picture and a title in a square as wide as the screen,
 * and hands `onPress` to the wrapper around them.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Picture } from "@platform/Picture";
import { Metrics } from "@themes/Metrics";
import { Copy } from "../shared/Copy";
import { FixedPicture } from "../shared/FixedPicture";
import { OptionalPressable } from "../shared/OptionalPressable";

type SquareWithGifBackgroundProps = {
  background_image_url?: string;
  foreground_image_url?: string;
  title?: string;
  onPress?: () => void;
};

/**
 * On a screen 400 wide the square measures 400 and the picture in front 300, three quarters of it.
 */
const SIDE = Metrics.screenWidth;

/**
 * The order of the children matters, as later ones are painted over earlier ones. The title is
 * placed absolutely, so its length doesn't move the picture.
 */
export const SquareWithGifBackground = ({
  background_image_url,
  foreground_image_url,
  title,
  onPress,
}: SquareWithGifBackgroundProps) => (
  <OptionalPressable
    onPress={onPress}
    style={[tailwind`items-center justify-center`, { width: SIDE, height: SIDE }]}
  >
    <Picture source={background_image_url} fit="cover" testID="bg-image" />
    <FixedPicture image_url={foreground_image_url} width={SIDE * 0.75} height={SIDE * 0.75} testID="image" />
    <Copy look="title" white centered className="absolute inset-x-4 bottom-2" testID="title">
      {title}
    </Copy>
  </OptionalPressable>
);
