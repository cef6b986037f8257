import { KeyboardAwareScrollView as ScrollView } from "@platform/keyboard";
import { Spacing } from "@themes/tailwind";
import { type ComponentProps, useState } from "react";
import { Platform, type ViewStyle } from "react-native";
import { type SharedValue, useAnimatedReaction } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

type Props = Omit<ComponentProps<typeof ScrollView>, "bottomOffset"> & {
  /** What covers the bottom: the focused input stays this far above the keyboard. */
  bottomOffset?: SharedValue<number>;
};

const GAP = Spacing[4];

/** Browsers scroll to a focused input by themselves, but know nothing of a bar over the bottom. */
const keepClear = (offset: number) =>
  Platform.OS === "web" && ({ scrollPaddingBottom: offset } as unknown as ViewStyle);

/** Scrolls with the keyboard, just enough for the focused input to be seen, and back when it closes. */
export default function KeyboardAwareScrollView({ bottomOffset, style, ...props }: Props) {
  const [offset, setOffset] = useState<number>(GAP);
  useAnimatedReaction(
    () => bottomOffset?.get() ?? GAP,
    (current) => scheduleOnRN(setOffset, current),
  );

  return (
    <ScrollView
      mode="layout"
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...props}
      style={[keepClear(offset), style]}
      bottomOffset={offset}
    />
  );
}
