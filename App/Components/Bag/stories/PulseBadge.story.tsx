/*
 * Shows the pulsing badge in the story viewer with a value of 3.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import PulseBadge from "../../DesignSystem/PulseBadge/PulseBadge";

export default {
  group: "Bag",
  stories: {
    PulseBadge: () => (
      <Story>
        <UseCase text="Default">
          <PulseBadge value={3} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
