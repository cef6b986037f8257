/*
 * Gives header icons a common size, margin, default tint and pressable area. The bag, search,
 * settings and share icons pass in their drawing, spoken name and action, and the styling props of
 * their own callers go through unchanged.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Colors, Icons } from "@themes";
import type { IconName } from "@themes/Icons";
import type { ReactNode } from "react";
import { type ColorValue, type PressableProps, type StyleProp, View, type ViewStyle } from "react-native";
import { HeaderPressable } from "../../DesignSystem/HeaderButton/HeaderPressable";

export type HeaderIconProps = {
  tintColor?: ColorValue;
  /**
   * Applies to the outer row, after its own style, and not to the pressable inside.
   */
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

type Props = HeaderIconProps & {
  iconName: IconName;
  /** What a screen reader says. */
  name: string;
  onPress?: PressableProps["onPress"];
  /** Drawn over the icon. */
  badge?: ReactNode;
};

export function HeaderIcon(props: Props) {
  // The test properties are spread after the label, so an accessibilityLabel among them takes the
  // place of the name.
  const { iconName, name, onPress, badge, tintColor = Colors.black, containerStyle, testID } = props;
  const Icon = Icons[iconName];
  return (
    <View style={[tailwind`flex-row`, containerStyle]}>
      <HeaderPressable
        accessibilityLabel={name}
        {...testProperties(testID, true)}
        onPress={onPress}
        style={tailwind`mr-4`}
      >
        {badge}
        <Icon width={24} height={24} color={tintColor} />
      </HeaderPressable>
    </View>
  );
}
