import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { tailwind } from "@lib/tailwind";
import { TestIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { outOfReach } from "@platform/focus";
import { useTranslation } from "react-i18next";
import { type TouchableOpacityProps, View } from "react-native";
import type { ClassInput } from "twrnc";
import { Pressable } from "../DesignSystem/Pressable/Pressable";
import { Text } from "../DesignSystem/Text/Text";
import { Toggle } from "../DesignSystem/Toggle/Toggle";

type MarvosaCardToggleProps = Omit<TouchableOpacityProps, "onPress"> & {
  card?: MarvosaCard;
  onPress?: (card: MarvosaCard) => void;
  className?: ClassInput;
};

/** By status. Of a card whose status isn't known, none can be told. */
const labels: Partial<Record<string, string>> = {
  ACTIVE: "credit.resume.turnOffCard",
  FROZEN: "credit.resume.turnOnCard",
  BLOCKED: "credit.resume.turnOnCard",
  EXPIRED: "credit.resume.turnOnCard",
  INACTIVE: "credit.cardStatus.inactive",
};

/** Whether a card can be used, and the way to change that. */
export function MarvosaCardToggle({ card, onPress, className, style, ...touchable }: MarvosaCardToggleProps) {
  const { t } = useTranslation();
  const status = card?.cardStatus;
  const label = labels[status ?? ""];
  if (!card || !label) return null;
  const isOn = status === "ACTIVE";
  return (
    <Pressable
      disabled={!isOn && status !== "FROZEN"}
      {...testProperties(TestIds.toggleCardButton, true)}
      {...touchable}
      onPress={() => onPress?.(card)}
      style={[tailwind.style("flex-row items-center self-start", className), style]}
    >
      <View pointerEvents="none" {...outOfReach(true)}>
        <Toggle isEnabled={isOn} />
      </View>
      <Text className="ml-2 text-sm">{t(label)}</Text>
    </Pressable>
  );
}
