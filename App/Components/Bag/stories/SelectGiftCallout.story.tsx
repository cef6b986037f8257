/*
 * Shows the callout for selecting a gift in the story viewer, without a press handler.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { SelectGiftCallout } from "../../BagItem/SelectGiftCallout";

export default {
  group: "Bag",
  stories: {
    "Select Gift Callout": () => (
      <Story>
        <UseCase text="Default">
          <SelectGiftCallout />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
