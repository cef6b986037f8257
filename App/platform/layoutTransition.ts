import { Platform } from "react-native";
import { LinearTransition } from "react-native-reanimated";

/** Slides to its new place what its neighbours move. In the browser it would stretch it meanwhile. */
export const layoutTransition = Platform.OS === "web" ? undefined : LinearTransition;
