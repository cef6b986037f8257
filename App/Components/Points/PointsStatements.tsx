/*
 * Turns one card's data into two tables of equal build, one for purchase points and one for bonus
 * points, under the date of the previous billing. The fields of each kind are first brought to a
 * common shape, then `rows` names and formats them, and StatementGroup draws them.
 */
import type { patchCreditCardObj } from "@domain/credit/patchCreditCardObj";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { formatDeduction, formatValue } from "./formatValue";
import { StatementGroup } from "./StatementGroup";

type Amount = number | string | null | undefined;
/**
 * The card names its fields by kind, purchasePointsUsed beside pointsUsed; this shape lets one
 * function write both.
 */
type Period = Record<"initial" | "generated" | "used" | "expired" | "final", Amount>;

/** What became of the points in the last billing period. */
export function PointsStatements({ card }: { card: ReturnType<typeof patchCreditCardObj> }) {
  const { t } = useTranslation();
  const text = (key: string) => t(`points.details.${key}`);
  // The order here is the order on screen. Used and expired points come in as positive amounts and
  // get their minus here: 250 used reads -250.00. The names also serve as React keys in
  // StatementGroup, so their translations must differ from each other.
  const rows = ({ initial, generated, used, expired, final }: Period) => [
    { name: text("initialBalance"), amount: formatValue(initial) },
    { name: text("youGenerated"), amount: formatValue(generated) },
    { name: text("used"), amount: formatDeduction(used) },
    { name: text("expired"), amount: formatDeduction(expired) },
    { name: text("finalBalance"), amount: formatValue(final), isBold: true },
  ];

  return (
    <View>
      <View style={tailwind`column gap-1 px-4 pb-4 pt-8`}>
        <Text role="heading">{text("previousPeriod")}</Text>
        <Text className="text-xs text-gray74">{card.previousBillingDate}</Text>
      </View>
      <StatementGroup
        title={text("perPurshase")}
        statements={rows({
          initial: card.purchasePointsInitialBalance,
          generated: card.purchasePointsGenerated,
          used: card.purchasePointsUsed,
          expired: card.purchasePointsExpired,
          final: card.purchasePointsFinalBalance,
        })}
      />
      <StatementGroup
        title={text("bonusPoints")}
        statements={rows({
          initial: card.pointsInitialBalance,
          generated: card.pointsGenerated,
          used: card.pointsUsed,
          expired: card.pointsExpired,
          final: card.pointsFinalBalance,
        })}
      />
    </View>
  );
}
