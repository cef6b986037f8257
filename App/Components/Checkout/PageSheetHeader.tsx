/*
 * Draws a centred title with an optional back button and an optional line below it. The button is
 * placed over the title's row rather than in it, so the title stays centred whether or not there
 * is one. It just calls the owner, who decides what going back means.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { type StyleProp, type TextStyle, View } from "react-native";
import { Pressable } from "../DesignSystem/Pressable/Pressable";
import { Text } from "../DesignSystem/Text/Text";

type PageSheetHeaderProps = {
  title: string;
  /**
   * An empty string counts as none, so no gap is left for it.
   */
  subtitle?: string;
  /** Without it there is no back button. */
  onBackPress?: () => void;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
};

/** The title of a checkout sheet: its `HeaderComponent`, which stays above the scrolling content. */
export function PageSheetHeader(props: PageSheetHeaderProps) {
  const { title, subtitle, onBackPress, titleStyle, subtitleStyle } = props;
  // The default for both texts. It comes first in their style arrays, so a colour in `titleStyle`
  // or `subtitleStyle` wins.
  const color = { color: Colors.dark1 };
  // The title's side padding (`px-8`, 32 points) is wider than the 24-point icon, which keeps a
  // long title from running under it.
  return (
    <View style={tailwind`mx-[10px] my-5 items-center`}>
      <View style={tailwind`mt-5 w-full justify-center`}>
        <Text
          role="heading"
          fontWeight="semibold"
          className="px-8 text-center text-[17px]"
          style={[color, titleStyle]}
        >
          {title}
        </Text>
        {onBackPress && (
          <Pressable accessibilityLabel="Back" onPress={onBackPress} style={tailwind`absolute left-0`}>
            <Icons.ChevronLeft width={24} height={24} color="#181818" />
          </Pressable>
        )}
      </View>
      {!!subtitle && (
        <Text className="mt-5 text-center text-[13px] leading-[20px]" style={[color, subtitleStyle]}>
          {subtitle}
        </Text>
      )}
    </View>
  );
}
