/*
 * Shows the customer service section in the story viewer, without props, so it appears just as it
 * renders by itself.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { CustomerServiceSection } from "../CustomerServiceSection";

export default {
  group: "Account",
  stories: {
    CustomerServiceSection: () => (
      <Story>
        <UseCase text="Default">
          <CustomerServiceSection />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
