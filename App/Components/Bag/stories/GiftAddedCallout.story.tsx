/*
 * Shows the gift-added callout in its enabled state; pressing edit does nothing here.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { GiftAddedCallout } from "../../BagItem/GiftAddedCallout";

export default {
  group: "Bag",
  stories: {
    "Gift Added Callout": () => (
      <Story>
        <UseCase text="Default">
          <GiftAddedCallout />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
