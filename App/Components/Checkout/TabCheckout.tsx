/*
 * Draws the row of checkout steps, each a picture over a label, with a dotted connector between
 * neighbours. The component keeps no state: the selected step comes in as a property, and a press
 * only reports its number to the owner. Pictures, labels and the type of a step all derive from
 * one list, so that list is the place to add or reorder them.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Images } from "@themes/Images";
import { Fragment } from "react";
import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

/**
 * `as const` keeps the numbers as literals, which lets `CheckoutStep` be derived as 1 | 2 | 3. The
 * number also serves as the key and decides where connectors go: each step above 1 has one before
 * it, so three steps get two.
 */
const steps = [
  { step: 1, label: "Delivery", picture: Images.ic_delivery_truck },
  { step: 2, label: "Payment", picture: Images.ic_payment_card },
  { step: 3, label: "Review", picture: Images.ic_file_search_alt },
] as const;

export type CheckoutStep = (typeof steps)[number]["step"];

type TabCheckoutProps = {
  /**
   * Without it no step matches, and all of them are drawn grey and unselected.
   */
  step?: CheckoutStep;
  /** Also hears of the step that is shown. */
  onSelectTab: (step: CheckoutStep) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The steps of the checkout. Its owner says which one is shown. */
export function TabCheckout({ step: selected, onSelectTab, containerStyle }: TabCheckoutProps) {
  return (
    <View style={[tailwind`flex-row items-center px-[10px]`, containerStyle]}>
      {steps.map(({ step, label, picture }) => {
        // One colour for both picture and label. `aria-selected` repeats the same comparison, so
        // the choice is not told by colour alone.
        const color = step === selected ? Colors.pink : Colors.grey;
        return (
          <Fragment key={step}>
            {step > 1 && (
              <View style={styles.connector}>
                <View style={styles.dots} />
              </View>
            )}
            <TouchableOpacity
              accessibilityRole="button"
              aria-selected={step === selected}
              activeOpacity={0.8}
              onPress={() => onSelectTab(step)}
              style={tailwind`min-h-11 items-center justify-center`}
            >
              <Image source={picture} tintColor={color} resizeMode="contain" style={tailwind`h-6 w-6`} />
              <Text className="mt-[5px] text-xs" style={{ color }}>
                {label}
              </Text>
            </TouchableOpacity>
          </Fragment>
        );
      })}
    </View>
  );
}

/**
 * The connector is 1 high and cuts off what overflows, while the box inside is 4 high with a
 * border of 1 on each side. Just the top border fits in, and it shows as a single dotted line.
 */
const styles = StyleSheet.create({
  connector: {
    flex: 1,
    height: 1,
    alignSelf: "flex-end",
    marginHorizontal: 20,
    marginBottom: 5,
    overflow: "hidden",
  },
  // iPhones dot a border only when all four sides have it: the upper one is shown.
  dots: { height: 4, borderWidth: 1, borderRadius: 1, borderStyle: "dotted", borderColor: "#ACB7BF" },
});
