import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type StyleProp,
  Switch,
  View,
  type ViewProps,
  type ViewStyle,
} from "react-native";
import type { ClassInput } from "twrnc";
import { Text } from "../Text/Text";

type ToggleProps = {
  isEnabled?: boolean;
  onSwitch?: (isEnabled: boolean) => void;
  disabled?: boolean;
  labelLeft?: string;
  labelRight?: string;
  /** The name of a switch without a label of its own. */
  "aria-label"?: string;
  containerClassName?: ClassInput;
  style?: StyleProp<ViewStyle>;
  pointerEvents?: ViewProps["pointerEvents"];
};

const isBrowser = Platform.OS === "web";
const trackColor = { false: Colors.gray74, true: Colors.gold };
const smaller = {
  transform: [{ scaleX: 0.705 }, { scaleY: 0.645 }],
  marginHorizontal: -7, // the room that the scaling leaves
  height: isBrowser ? 31 : undefined, // as on phones
};
/** Phones dim a disabled switch, and keep its presses from the row around it, by themselves. */
const dimmed = isBrowser && { opacity: 0.5 };
const browserSwitch = isBrowser && {
  activeThumbColor: Colors.white,
  onClick: (event: GestureResponderEvent) => event.stopPropagation(),
};

export function Toggle(props: ToggleProps) {
  const { isEnabled, onSwitch, disabled, labelLeft, labelRight, containerClassName } = props;
  return (
    <View
      style={[tailwind.style("flex-row items-center flex self-start", containerClassName), props.style]}
      pointerEvents={props.pointerEvents}
    >
      {labelLeft ? <Text className="mr-1 text-sm">{labelLeft}</Text> : null}
      <View>
        {/* The switch is drawn too small for a finger: what is around it switches too. */}
        <Pressable
          accessible={false}
          aria-hidden
          tabIndex={-1}
          disabled={disabled}
          onPress={() => onSwitch?.(!isEnabled)}
          style={tailwind`absolute -inset-2.5`}
        />
        <Switch
          testID="toggle"
          aria-label={labelLeft || labelRight || props["aria-label"]}
          value={isEnabled}
          onValueChange={onSwitch}
          disabled={disabled}
          trackColor={trackColor}
          thumbColor={Colors.white}
          ios_backgroundColor={Colors.gray74}
          style={[smaller, disabled && dimmed]}
          {...browserSwitch}
        />
      </View>
      {labelRight ? <Text className="ml-1 text-sm">{labelRight}</Text> : null}
    </View>
  );
}
