/*
 * Draws a titled white block with a line for each statement, the name on the left and the amount
 * on the right.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

/**
 * `amount` is a finished text: sign and decimals are the caller's affair.
 */
type StatementItemProps = { name: string; amount?: string; isBold?: boolean };

export const StatementItem = ({ name, amount, isBold = false }: StatementItemProps) => (
  <View style={tailwind`flex-row justify-between gap-4`}>
    <Text fontWeight={isBold ? "medium" : "regular"} className="shrink text-xs">
      {name}
    </Text>
    <Text fontWeight="medium" className="text-xs">
      {amount}
    </Text>
  </View>
);

type StatementGroupProps = { title: string; statements: readonly StatementItemProps[] };

/**
 * Lines are keyed by name, so a name may appear just once in a group. An empty list leaves the
 * title alone.
 */
export const StatementGroup = ({ title, statements }: StatementGroupProps) => (
  <View style={tailwind`column mb-1 gap-3 bg-white p-4`}>
    <Text role="heading" className="text-xs">
      {title}
    </Text>
    {statements.map((statement) => (
      <StatementItem key={statement.name} {...statement} />
    ))}
  </View>
);
