import { Image } from "react-native";
import { Pressable, type PressableProps } from "../../DesignSystem/Pressable/Pressable";

type ToggleProps = {
  isOn?: boolean;
  onChange?: PressableProps["onPress"];
  /** What it switches. */
  "aria-label"?: string;
  testID?: string;
};

const pictures = {
  on: require("@images/uil_toggle-on.png"),
  off: require("@images/uil_toggle-off.png"),
};

const size = { width: 34, height: 34 };

/** A button whose picture, and name, say on or off: what its owner says. */
export const Toggle = ({ isOn = false, onChange, "aria-label": label, testID = "toggle" }: ToggleProps) => (
  <Pressable
    accessibilityLabel={[label, isOn ? "On" : "Off"].filter(Boolean).join(": ")}
    testID={testID}
    onPress={onChange}
    style={size}
  >
    <Image source={isOn ? pictures.on : pictures.off} style={size} />
  </Pressable>
);
