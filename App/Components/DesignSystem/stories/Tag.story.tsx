/*
 * Shows the tag enabled and disabled. The row keeps each tag from being stretched across the
 * width, as a column would do by default.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { Tag } from "../Tag/Tag";

export default {
  group: "Tag",
  stories: {
    Variants: () => (
      <Story>
        <UseCase text="Default" containerClassName="flex-row">
          <Tag label="Label" />
        </UseCase>
        <UseCase text="Disabled" containerClassName="flex-row">
          <Tag label="Label" disabled />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
