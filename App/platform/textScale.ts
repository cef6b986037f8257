import { useWindowDimensions } from "react-native";
import type { LimitText, UseTextScale } from "./textScale.types";

export const useTextScale: UseTextScale = () => useWindowDimensions().fontScale;

export const limitText: LimitText = () => undefined;
