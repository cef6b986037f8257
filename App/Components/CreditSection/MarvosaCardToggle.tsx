import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import type { CardStatus } from "@domain/graphql/operations.generated";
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

const labels: Record<CardStatus, string> = {
  ACTIVE: "credit.resume.turnOffCard",
  FROZEN: "credit.resume.turnOnCard",
  BLOCKED: "credit.resume.turnOnCard",
  EXPIRED: "credit.resume.turnOnCard",
  INACTIVE: "credit.cardStatus.inactive",
};

/** Whether a card can be used, and the way to change that. */
export function MarvosaCardToggle({ card, onPress, className, style, ...touchable }: MarvosaCardToggleProps) {
  const { t } = useTranslation();
  if (!card) return null;
  const status = card.cardStatus ?? "INACTIVE";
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
      <Text className="ml-2 text-sm">{t(labels[status])}</Text>
    </Pressable>
  );
}
