/*
 * Shows the help content in the story viewer, on the app's background colour.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { HelpContent } from "../HelpContent";

export default {
  group: "Bag",
  stories: {
    "Help Content": () => (
      <Story>
        <UseCase text="Default" containerClassName="bg-background">
          <HelpContent />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
