/*
 * Shows the title of the points screen and, below it, a button with the chosen card. It holds no
 * state: a press goes to handleOpenSelector, and the owner answers with new flags that turn the
 * chevron. The title follows scrollY through interpolation, so it shrinks without a new render of
 * this component.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes/Icons";
import { Animated, TouchableOpacity, View } from "react-native";
import { getCreditPaymentCardIconByType } from "../CreditPayments/cardIcons";
import { Text } from "../DesignSystem/Text/Text";

type HeaderPointsSectionProps = {
  title?: string;
  /** The chosen card. */
  value: string;
  cardVariant?: string | null;
  handleOpenSelector: () => void;
  isOpenCardSelector: boolean;
  isOpenAndroidCardSelector: boolean;
  /** How far the content below is scrolled: the title makes room for it. */
  scrollY?: Animated.Value;
};

/**
 * Maps a scroll of 0 to 100 onto `from` to `to`; the clamp holds the ends. With 20 and 12, a
 * scroll of 50 gives 16, and 300 still gives 12. Without the clamp the size would go on falling,
 * below zero in the end.
 */
const shrinking = (from: number, to: number) =>
  ({ inputRange: [0, 100], outputRange: [from, to], extrapolate: "clamp" }) as const;

export function HeaderPointsSection(props: HeaderPointsSectionProps) {
  const { title, value, cardVariant, handleOpenSelector, scrollY } = props;
  // Either selector counts as open, for the chevron and for aria-expanded alike.
  const isOpen = props.isOpenCardSelector || props.isOpenAndroidCardSelector;
  const Chevron = isOpen ? Icons.ChevronUp : Icons.ChevronDown;
  return (
    <View style={tailwind`bg-white`}>
      <View style={tailwind`column px-4 pb-4`}>
        <Animated.Text
          role="heading"
          style={[
            tailwind`font-gotham-book leading-7 text-black uppercase`,
            {
              fontSize: scrollY?.interpolate(shrinking(20, 12)) ?? 20,
              marginBottom: scrollY?.interpolate(shrinking(16, 0)) ?? 16,
            },
          ]}
        >
          {title}
        </Animated.Text>
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={handleOpenSelector}
          {...testProperties("credit-points-card-selector")}
          style={tailwind`flex-row items-center justify-between border border-border p-3`}
        >
          <View style={tailwind`shrink flex-row items-center gap-3`}>
            {getCreditPaymentCardIconByType(cardVariant, "small")}
            <Text className="shrink uppercase">{value}</Text>
          </View>
          <Chevron />
        </TouchableOpacity>
      </View>
    </View>
  );
}
