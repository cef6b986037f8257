import type { StackNavigationOptions } from "@react-navigation/stack";

/** For stacks without options of their own: in a browser a screen would grow with its content, and not scroll. */
export const fullHeight: StackNavigationOptions = { cardStyle: { flex: 1 } };
