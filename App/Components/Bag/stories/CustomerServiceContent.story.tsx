/*
 * Shows the customer service content in the story viewer, with no props to set up.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { CustomerServiceContent } from "../CustomerServiceContent";

export default {
  group: "Bag",
  stories: {
    "Customer Service Content": () => (
      <Story>
        <UseCase text="Default">
          <CustomerServiceContent />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
