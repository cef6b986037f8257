/*
 * Registers examples of the small bag item components for the story viewer, each drawn with fixed
 * sample properties. The picture gets a parent of fixed size, while the others stand by
 * themselves.
 */
import { settings } from "@config/settings";
import { defaultStory, Story, type StoryFile, UseCase } from "@developer/storyKit";
import { View } from "react-native";
import { Color } from "../Color";
import { Description } from "../Description";
import { Img } from "../Img";
import { Name } from "../Name";
import { OutOfStock } from "../OutOfStock";
import { Price } from "../Price";

/**
 * Sample pictures come from the configured storefront, so these stories need a network connection
 * to show them.
 */
const pictures = `${settings.storefrontProduction}/pictures`;

export default {
  group: "BagItem",
  stories: {
    Color: defaultStory(<Color img={`${pictures}/swatch/1F3A7A.png`} name="Blue" />),
    Description: defaultStory(<Description text="description" />),
    Img: defaultStory(
      <View style={{ width: 200, height: 250 }}>
        <Img src={`${pictures}/product/backpack/base/1.png?w=480`} />
      </View>,
    ),
    Name: defaultStory(<Name text="Foo" />),
    OutOfStock: defaultStory(<OutOfStock />),
    // A function of its own, since it shows two cases: 13 alone, then 20 beside a crossed-out 25
    // with the label in front. The second relies on the default symbol.
    Price: () => (
      <Story>
        <UseCase text="Default">
          <Price symbol="$" amount={13} />
        </UseCase>
        <UseCase text="With a discount">
          <Price label amount={20} originalPrice={25} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
