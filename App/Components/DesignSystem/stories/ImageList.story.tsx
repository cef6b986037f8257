/*
 * Shows an image list of fifteen entries that share one picture, and prints below it the id and
 * uri of the entry last pressed. The pressed entry lives in the state of PressedImage, so a press
 * redraws both lines of text.
 */
import { settings } from "@config/settings";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { useState } from "react";
import { ImageList, type ListedImage } from "../ImageList/ImageList";
import { Text } from "../Text/Text";

const PICTURE = `${settings.storefrontProduction}/pictures/product/handbag/base/1.png?w=480`;
/**
 * The ids run from "0" to "14"; as the uri is the same throughout, the id is what tells the
 * entries apart.
 */
const images = Array.from({ length: 15 }, (_, index) => ({ id: String(index), uri: PICTURE }));

function PressedImage() {
  const [pressed, setPressed] = useState<ListedImage>();
  return (
    <>
      <ImageList images={images} onPressImage={setPressed} />
      <Text className="mt-4">Selected value ID: {pressed?.id ?? "null"}</Text>
      <Text>Selected value URI: {pressed?.uri ?? "null"}</Text>
    </>
  );
}

export default {
  group: "ImageList",
  stories: {
    Variants: () => (
      <Story>
        <UseCase text="Default">
          <PressedImage />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
