/*
 * Draws the translated word that leaves the search, beside the field. It keeps no state and
 * decides nothing: the press goes to `onPress`, which in SearchInput is the hook's `cancel`, the
 * same function that Escape runs.
 */
import { tailwind } from "@lib/pure/tailwind";
import { textField } from "@platform/textField";
import { Metrics } from "@themes/Metrics";
import { useTranslation } from "react-i18next";
import { Pressable } from "../Pressable/Pressable";
import { Text } from "../Text/Text";

export function CancelButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Pressable
      activeOpacity={1}
      {...textField.keepsFocus}
      testID="right-icon-cancel"
      hitSlop={{ ...Metrics.hitSlop, left: 0 }} // the gap belongs to the field's own buttons
      onPress={onPress}
      style={tailwind`-my-1 ml-3 justify-center`}
    >
      <Text numberOfLines={1} className="text-sm">
        {t("searchInput.cancel")}
      </Text>
    </Pressable>
  );
}
