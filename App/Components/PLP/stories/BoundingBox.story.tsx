/*
 * Shows two bounding boxes over one picture, the first active and the second not, so that both
 * looks can be compared. They share their corners and container size and differ in centre and test
 * id.
 */
import { settings } from "@config/settings";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { Picture } from "@platform/Picture";
import { Metrics } from "@themes/Metrics";
import { View } from "react-native";
import { BoundingBox } from "../../ImageSearch/BoundingBox";

const box = {
  topLeftPosition: [0.3, 0.3],
  bottomRightPosition: [0.7, 0.7],
  containerWidth: 300,
  containerHeight: 300,
  onPress: noop,
} as const;
/**
 * The screen's width serves as the height too, which makes the picture's frame square.
 */
const picture = { width: Metrics.screenWidth, height: Metrics.screenWidth };

export default {
  group: "PLP",
  stories: {
    BoundingBox: () => (
      <Story>
        <UseCase text="Default" noPad>
          <View style={picture}>
            <Picture source={`${settings.storefrontProduction}/pictures/swatch/7A1F3D.png`} />
            <BoundingBox {...box} active center={[0.5, 0.5]} testID="bounding-box" />
            <BoundingBox {...box} active={false} center={[0.2, 0.3]} testID="touchable" />
          </View>
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
