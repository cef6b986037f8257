import PinMap from "@components/Map/Map";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";

export default {
  group: "Address",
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
