/*
 * Draws a category row with an optional picture before the name and an optional arrow after it.
 * The caller decides on both; the row just leaves out what it isn't given, and the name takes up
 * the width.
 */
import { FitImage } from "@components/DesignSystem/FitImage/FitImage";
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Colors, Icons } from "@themes";
import { Pressable, View } from "react-native";
import { getConfigValue } from "./layoutValues";

type LevelTwoRowProps = {
  index: number;
  name: string;
  image?: string;
  hasMore: boolean;
  onPress: () => void;
};

/**
 * One value sizes the box, the width of the picture and its greatest height, so with a proportion
 * of 1 the picture stays square within its box.
 */
const side = getConfigValue("levelTwoFitImageSize");
const rowSize = {
  minHeight: getConfigValue("levelTwoRowHeight"),
  marginHorizontal: getConfigValue("horizontalPadding"),
};

/**
 * The index gives two test names: row 0 is "catParent0" and its text "category0". The picture's
 * accessibility label is empty because the name beside it already says what it shows.
 */
export const LevelTwoRow = ({ index, name, image, hasMore, onPress }: LevelTwoRowProps) => (
  <Pressable
    role="button"
    {...testProperties(`catParent${index}`)}
    onPress={onPress}
    style={({ pressed }) => [
      tailwind`my-px flex-row items-center bg-white`,
      rowSize,
      pressed && tailwind`opacity-60`,
    ]}
  >
    {!!image && (
      <View style={[tailwind`mr-4 justify-center`, { width: side, height: side }]}>
        <FitImage
          source={{ uri: image }}
          width={side}
          proportion={1}
          indicatorColor={Colors.black}
          imageStyle={{ maxHeight: side }}
          accessibilityLabel=""
        />
      </View>
    )}
    <Text {...testProperties(`category${index}`)} numberOfLines={2} className="flex-1 text-sm uppercase">
      {name}
    </Text>
    {hasMore && <Icons.ChevronRight color={Colors.black} />}
  </Pressable>
);
