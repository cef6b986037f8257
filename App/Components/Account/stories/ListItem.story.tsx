/*
 * Shows one list row with an icon in the story viewer.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { Images } from "@themes";
import { Image } from "react-native";
import ListItem from "../../DesignSystem/ListItem/ListItem";

export default {
  group: "Account",
  stories: {
    // leftIcon is a function, not an element: the row passes in the style, and the image must
    // apply it to get the size the row intends.
    ListItem: () => (
      <Story>
        <UseCase text="Default">
          <ListItem
            name="Test"
            leftIcon={(style) => <Image source={Images.ic_check} style={style} />}
            onPress={noop}
          />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
