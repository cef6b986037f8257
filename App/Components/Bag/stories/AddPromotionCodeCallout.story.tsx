/*
 * Shows the callout for adding a promotion code in the story viewer, without any handlers.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { AddPromotionCodeCallout } from "../AddPromotionCodeCallout";

export default {
  group: "Bag",
  stories: {
    "Add Promotion Code Callout": () => (
      <Story>
        <UseCase text="Default">
          <AddPromotionCodeCallout />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
