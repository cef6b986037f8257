/*
 * Draws one past search as a rounded chip that fades in: the title is a button, and a cross stands
 * beside it if the owner passes onDelete. It holds no state of its own; taps go straight to the
 * owner's callbacks, and the owner decides which chip is selected and when one goes away.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { useLargeText } from "@hooks/useLargeText";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes";
import { useTranslation } from "react-i18next";
import type { StyleProp, TextStyle } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";
import { Pressable } from "../DesignSystem/Pressable/Pressable";

type RecentSearchItemProps = {
  title: string;
  /** The one that was tapped last. */
  selected?: boolean;
  /**
   * May be left out: a tap on the title then does nothing.
   */
  onPress?: () => void;
  /**
   * Without it no cross is drawn and the title has the chip to itself.
   */
  onDelete?: () => void;
  titleStyle?: StyleProp<TextStyle>;
};

export function RecentSearchItem({ title, selected, onPress, onDelete, titleStyle }: RecentSearchItemProps) {
  const { t } = useTranslation();
  // Large text gets a second line before the title is cut off; otherwise one has to do.
  const isLarge = useLargeText();
  return (
    <Animated.View
      entering={FadeIn}
      style={tailwind`max-w-full flex-row items-center self-start rounded-full border border-border bg-white`}
    >
      <Pressable
        activeOpacity={0.6}
        hitSlop={0}
        {...testProperties("recent-search-item")}
        onPress={() => onPress?.()}
        style={tailwind`min-h-11 shrink justify-center px-4`}
      >
        <Text
          numberOfLines={isLarge ? 2 : 1}
          className={["text-xs", selected && "border-b border-accent"]}
          style={titleStyle}
        >
          {title}
        </Text>
      </Pressable>
      {onDelete && (
        <Pressable
          activeOpacity={1}
          aria-label={`${t("pdp.set.remove")} ${title}`}
          {...testProperties("recent-search-item-delete")}
          hitSlop={{ left: 8 }} // as far as the text
          onPress={onDelete}
          style={tailwind`-ml-2 min-h-11 justify-center pr-3`}
        >
          <Icons.CloseSmall width={16} height={16} />
        </Pressable>
      )}
    </Animated.View>
  );
}
