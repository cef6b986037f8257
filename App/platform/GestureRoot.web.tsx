import { View } from "react-native";
import type { GestureRootComponent } from "./GestureRoot.types";

/** Gestures need none here: their library loads with the first screen that has some. */
export const GestureRoot: GestureRootComponent = (props) => <View {...props} />;
