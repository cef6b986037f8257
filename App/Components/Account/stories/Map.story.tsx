/*
 * Shows the map component in the story viewer with no props, so on its own defaults.
 */
import PinMap from "@components/Map/Map";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";

export default {
  group: "Account",
  stories: {
    Map: () => (
      <Story>
        <UseCase text="Default">
          <PinMap />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
