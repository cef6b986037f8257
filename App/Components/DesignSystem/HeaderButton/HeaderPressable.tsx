import { Pressable, type PressableProps } from "../Pressable/Pressable";

/** A small control of a header. */
export const HeaderPressable = (props: PressableProps) => <Pressable activeOpacity={1} {...props} />;
