import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import type { ComponentProps } from "react";
import type { ClassInput } from "twrnc";
import { CaptionedPicture } from "./CaptionedPicture";
import { OptionalPressable } from "./OptionalPressable";

type PictureTileProps = ComponentProps<typeof CaptionedPicture> & {
  onPress?: () => void;
  /** A button on the tile does the same as a press on it. */
  hasButton?: boolean;
  className?: ClassInput;
  testID?: string;
};

/** A picture with texts over it that may be pressed as a whole. */
export const PictureTile = ({ onPress, hasButton, className, testID, ...picture }: PictureTileProps) => (
  <OptionalPressable
    onPress={onPress}
    hasButton={hasButton}
    style={tailwind.style(className)}
    {...testProperties(testID)}
  >
    <CaptionedPicture {...picture} />
  </OptionalPressable>
);
