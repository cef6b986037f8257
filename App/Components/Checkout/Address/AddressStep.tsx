import KeyboardAwareScrollView from "@components/DesignSystem/KeyboardAwareScrollView/KeyboardAwareScrollView";
import { useKeyboardTop } from "@hooks/useKeyboardTop";
import { tailwind } from "@lib/pure/tailwind";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from "react-native";
import { useSharedValue } from "react-native-reanimated";

type AddressStepProps = {
  /** The button at the foot: it makes way for the keyboard. */
  footer: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** What stands above it on a screen: the header and the steps. */
const ABOVE = 180;

/** Room for the suggestions under the focused field, above the keyboard or the button. */
const BELOW_FIELD = 100;

/** As high as the screen leaves room for; where its owner has a height, as high as that. */
export function AddressStep({ footer, style, contentStyle, children }: AddressStepProps) {
  const { height } = useWindowDimensions();
  const bottomOffset = useSharedValue(BELOW_FIELD);
  const isTyping = useKeyboardTop() !== undefined;
  return (
    <View style={[tailwind`column shrink grow`, { height: height - ABOVE }, style]}>
      <KeyboardAwareScrollView
        nestedScrollEnabled
        bottomOffset={bottomOffset}
        style={tailwind`flex-1`}
        contentContainerStyle={contentStyle}
      >
        {children}
      </KeyboardAwareScrollView>
      {!isTyping && <View style={tailwind`py-2`}>{footer}</View>}
    </View>
  );
}

/** The look of the buttons at the foot. */
export const stepButton = StyleSheet.create({
  buttonStyle: { height: 60, backgroundColor: "#2A3540" },
  titleStyle: { fontSize: 20 },
});
