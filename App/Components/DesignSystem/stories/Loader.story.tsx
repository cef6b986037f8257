/*
 * Shows the loader with its default props, as the single story of its group.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { Loader } from "../Loader/Loader";

export default {
  group: "Loader",
  stories: {
    Variants: () => (
      <Story>
        <UseCase text="Default" usage="Indicate loading data state">
          <Loader />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
