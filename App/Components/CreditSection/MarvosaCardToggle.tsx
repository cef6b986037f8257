import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { useCreditCards } from "@domain/credit/useCreditCards";
import { tailwind } from "@lib/pure/tailwind";
import { TestIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { outOfReach } from "@platform/focus";
import { useLayoutEffect, useRef } from "react";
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
  const aim = useAim();
  const status = card?.cardStatus;
  const label = labels[status ?? ""];
  if (!card || !label) return null;
  const isOn = status === "ACTIVE";
  return (
    <Pressable
      disabled={!isOn && status !== "FROZEN"}
      {...testProperties(TestIds.toggleCardButton, true)}
      {...touchable}
      onPressIn={() => aim.begin(status)}
      onPress={() => aim.wasAtThis(status) && onPress?.(card)}
      style={[tailwind.style("flex-row items-center self-start", className), style]}
    >
      <View pointerEvents="none" {...outOfReach(true)}>
        <Toggle isEnabled={isOn} />
      </View>
      <Text className="ml-2 text-sm">{t(label)}</Text>
    </Pressable>
  );
}

type Status = MarvosaCard["cardStatus"] | undefined;

/** So long a finger that is on its way can't be held back. */
const REACTION_MS = 500;

/**
 * Cards that come or go move the others, under a finger too: it was for the one that lay there before. And where a card is
 * turned off elsewhere meanwhile, the press that should turn it off would turn it on.
 */
function useAim() {
  const ids = useCreditCards()
    .data.cardsList.map(({ id }) => id)
    .join();
  const movedAt = useRef(0);
  const begun = useRef<{ time: number; status: Status }>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the cards are others
  useLayoutEffect(
    () => () => {
      movedAt.current = Date.now();
    },
    [ids],
  );
  return {
    begin(status: Status) {
      begun.current = { time: Date.now(), status };
    },
    wasAtThis(status: Status) {
      const press = begun.current ?? { time: Date.now(), status }; // a screen reader begins none
      begun.current = undefined;
      return press.status === status && press.time - movedAt.current > REACTION_MS;
    },
  };
}
