/*
 * Phones get the gesture library's own root view, under the shared type.
 */
import { GestureHandlerRootView } from "react-native-gesture-handler";
import type { GestureRootComponent } from "./GestureRoot.types";

export const GestureRoot: GestureRootComponent = GestureHandlerRootView;
