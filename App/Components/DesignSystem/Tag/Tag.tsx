/*
 * Draws a rounded label with a cross behind it. A press on the cross first goes to `spendTap` and
 * then to the caller, who has to take the tag away: the tag keeps no state and stays until it is
 * no longer rendered. Disabling it greys label and cross and blocks the press.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { spendTap } from "@platform/secondTap";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Icon } from "../Icon/Icon";
import { Pressable } from "../Pressable/Pressable";
import { Text } from "../Text/Text";

type TagProps = {
  /**
   * Also part of the test ids and of the cross's spoken name, so that several crosses in a row can
   * be told apart by ear.
   */
  label: string;
  /** The press on the cross. */
  onPress?: () => void;
  disabled?: boolean;
  containerClassName?: ClassInput;
  labelClassName?: ClassInput;
  iconContainerClassName?: ClassInput;
  iconClassName?: ClassInput;
};

export function Tag({
  label,
  onPress,
  disabled = false,
  containerClassName,
  labelClassName,
  iconContainerClassName,
  iconClassName,
}: TagProps) {
  const { t } = useTranslation();
  // False while enabled, which the class lists skip. The caller's classes come after it, so a
  // colour of theirs wins even when the tag is disabled.
  const colour = disabled && "text-disabled-text";
  return (
    <View
      // Not one element for screen readers: they must reach the cross.
      {...testProperties(`wrapper_${label}`, false)}
      style={tailwind.style(
        "max-w-full flex-row items-center rounded-full border border-border bg-white px-3 py-1.5",
        containerClassName,
      )}
    >
      <Text {...testProperties(`tag_${label}`, true)} className={["shrink text-xs", colour, labelClassName]}>
        {label}
      </Text>
      <Pressable
        aria-label={`${t("pdp.set.remove")} ${label}`}
        disabled={disabled}
        onPress={() => {
          spendTap(); // the next one moves up
          onPress?.();
        }}
        style={tailwind.style("ml-1.5", iconContainerClassName)}
      >
        <Icon iconName="CloseSmall" className={["h-4 w-4", colour, iconClassName]} />
      </Pressable>
    </View>
  );
}
