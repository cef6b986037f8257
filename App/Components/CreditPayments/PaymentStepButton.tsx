/*
 * Draws one step of a progress bar: a mark above a label. The mark is a tick for a completed step
 * and otherwise the step's number in a circle, accented while the step is active. The caller
 * decides on the state; nothing is worked out here.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes/Icons";
import { TouchableOpacity, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

type PaymentStepButtonProps = {
  label: string;
  /** The number shown. */
  step: number;
  onPress?: () => void;
  active?: boolean;
  /**
   * Wins over `active` for the mark: with both set, the tick replaces the number.
   */
  complete?: boolean;
  disabled?: boolean;
  /**
   * The stem of the test names: "select-card" gives "select-card-button", "select-card-label" and
   * so on.
   */
  testID?: string;
};

/**
 * The label is grey only for a step still to come, neither active nor complete. `aria-current` is
 * left out altogether unless the step is active.
 */
export function PaymentStepButton(props: PaymentStepButtonProps) {
  const { label, step, onPress, active = false, complete = false, disabled = false, testID = "" } = props;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-current={active ? "step" : undefined}
      disabled={disabled}
      onPress={onPress}
      {...testProperties(`${testID}-button`, true)}
      style={tailwind`min-h-20 flex-1 items-center gap-2 bg-white px-1 py-3`}
    >
      {complete ? (
        <View {...testProperties(`${testID}-complete-indicator`)}>
          <Icons.CircleCheckSolid width={20} />
        </View>
      ) : (
        <View
          {...testProperties(`${testID}-step-indicator`, true)}
          style={tailwind.style(
            "h-5 w-5 items-center justify-center rounded-full",
            active ? "bg-accent" : "bg-background",
          )}
        >
          <Text
            maxFontSizeMultiplier={1.2}
            className={["text-xs", !active && "text-gray74"]}
            {...testProperties(`${testID}-step-text`)}
          >
            {step}
          </Text>
        </View>
      )}
      <Text
        maxFontSizeMultiplier={1.5} // Three of them share a phone's width.
        className={["text-center text-xs", !active && !complete && "text-gray74"]}
        {...testProperties(`${testID}-label`)}
      >
        {label}
      </Text>
    </TouchableOpacity>
  );
}
