/*
 * Shows the product detail block with a title and a description written as HTML, so the paragraph
 * tags belong to the sample.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { Detail } from "../Gallery/Detail";

const TEXT =
  "<p>Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua.</p>";

export default {
  group: "PDP",
  stories: {
    Description: () => (
      <Story>
        <UseCase text="Default">
          <Detail title="Lorem" description={TEXT} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
