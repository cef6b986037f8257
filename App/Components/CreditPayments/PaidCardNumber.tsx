/*
 * Shows the icon and the shortened number of the card that is being paid.
 */
import type { PayableCard } from "@domain/credit/payment.types";
import { shortCardNumber } from "@domain/credit/shortCardNumber";
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { getCreditPaymentCardIconByType } from "./cardIcons";

type PaidCardNumberProps = {
  /** Absent when another's card is paid, by its number. */
  card?: PayableCard;
  /**
   * Also used when the card is there but its masked number is empty, since the fallback is taken
   * for any falsy value.
   */
  payForOtherCardNumber: string;
};

export const PaidCardNumber = ({ card, payForOtherCardNumber }: PaidCardNumberProps) => (
  <View style={tailwind`flex-row items-center gap-2`}>
    {getCreditPaymentCardIconByType(card?.cardDescription, "small")}
    <Text>{shortCardNumber(card?.maskedCardNumber || payForOtherCardNumber)}</Text>
  </View>
);
