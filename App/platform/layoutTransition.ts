import { LinearTransition } from "react-native-reanimated";

/** Slides to its new place what its neighbours move. */
export const layoutTransition: typeof LinearTransition | undefined = LinearTransition;
