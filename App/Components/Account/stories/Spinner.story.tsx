/*
 * Shows the spinner in the story viewer with loading switched on, its visible working state.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { Spinner } from "../../DesignSystem/Spinner/Spinner";

export default {
  group: "Account",
  stories: {
    Spinner: () => (
      <Story>
        <UseCase text="Default">
          <Spinner loading />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
