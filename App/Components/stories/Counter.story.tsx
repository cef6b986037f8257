/*
 * Shows the counter in the story browser with a fixed count of 5.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { Counter } from "../DesignSystem/Counter/Counter";

export default {
  group: "Components",
  stories: {
    Counter: () => (
      <Story>
        <UseCase text="Default">
          <Counter count={5} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
