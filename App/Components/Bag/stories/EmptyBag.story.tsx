/*
 * Shows the empty bag in the story viewer, with side padding added from outside.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { EmptyBag } from "../EmptyBag";

export default {
  group: "Bag",
  stories: {
    EmptyBag: () => (
      <Story>
        <UseCase text="Default">
          <EmptyBag containerClassName="px-4" />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
