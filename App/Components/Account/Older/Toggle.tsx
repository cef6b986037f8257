import { testProperties } from "@lib/testProperties";
import { type GestureResponderEvent, Image, TouchableOpacity } from "react-native";

type ToggleProps = {
  isOn: boolean;
  onChange: (event: GestureResponderEvent) => void;
  /** What it switches. */
  "aria-label"?: string;
  testID?: string;
};

const pictures = {
  on: require("@images/uil_toggle-on.png"),
  off: require("@images/uil_toggle-off.png"),
};

/** A switch that is a picture. It shows what its owner says. */
export const Toggle = ({ isOn, onChange, "aria-label": label, testID = "toggle" }: ToggleProps) => (
  <TouchableOpacity
    role="switch"
    aria-checked={isOn}
    aria-label={label}
    onPress={onChange}
    {...testProperties(testID)}
  >
    <Image source={isOn ? pictures.on : pictures.off} style={{ width: 34, height: 34 }} />
  </TouchableOpacity>
);
