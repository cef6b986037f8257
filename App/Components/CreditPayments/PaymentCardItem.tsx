/*
 * Draws one payable card as a row to press: its description and a badge for an additional card on
 * top, then picture, short number, due date and minimum payment. Parts without data are left out
 * instead of being shown empty. On a narrow screen or with large text the amount moves below the
 * number.
 */
import type { PayableCard } from "@domain/credit/payment.types";
import { shortCardNumber } from "@domain/credit/shortCardNumber";
import { writeDay } from "@domain/credit/writeDay";
import { useLargeText } from "@hooks/useLargeText";
import { AppConstants } from "@lib/AppConstants";
import { formatPrice } from "@lib/pure/amounts/formatPrice";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, useWindowDimensions, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { getCreditPaymentCardIconByType } from "./cardIcons";

/**
 * Without `onPress` the row is still drawn, but a press does nothing.
 */
type PaymentCardItemProps = { data: PayableCard; onPress?: () => void };

/** A card of the list, and the least that is due for it. */
export function PaymentCardItem({ data, onPress }: PaymentCardItemProps) {
  const { t } = useTranslation();
  // An empty result hides the line with the due date.
  const dueDate = writeDay(data.expirationDate, AppConstants.DATE_FORMATS.MONTH_YEAR);
  // A width of 359 counts as narrow, 360 doesn't.
  const isNarrow = useWindowDimensions().width < 360;
  // The hook has to stay on the left: behind `isNarrow ||` it would be skipped on narrow screens,
  // and React needs the same hooks on each render. When true, the number takes at least 65% of the
  // row instead of 35%, which pushes the amount onto the next line.
  const isAmountBelow = useLargeText() || isNarrow;
  // Shows the badge even when the card has no description.
  const isSecondary = data.cardType === "ADDITIONAL";
  // The `!!` keeps an empty description from landing as a bare string in a `View`, which React
  // Native rejects. A minimum payment of 0 is shown; only NaN hides the amount.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      {...testProperties("payment-card-item", true)}
      style={tailwind`gap-3 bg-white p-4`}
    >
      {(!!data.cardDescription || isSecondary) && (
        <View style={tailwind`flex-row items-center gap-2`}>
          {!!data.cardDescription && (
            <Text fontWeight="medium" className="shrink uppercase">
              {data.cardDescription}
            </Text>
          )}
          {isSecondary && (
            <View style={tailwind`rounded-full bg-gray5 px-2 py-0.5`}>
              <Text className="text-xxs">{t("credit.payments.card.secondary")}</Text>
            </View>
          )}
        </View>
      )}
      <View style={tailwind`flex-row flex-wrap items-center gap-3`}>
        {getCreditPaymentCardIconByType(data.cardDescription)}
        <View style={tailwind.style("flex-1 gap-1", isAmountBelow ? "min-w-[65%]" : "min-w-[35%]")}>
          <Text>{shortCardNumber(data.maskedCardNumber)}</Text>
          {!!dueDate && (
            <Text className="text-xs text-gray74">{t("credit.payments.card.dueDate", { dueDate })}</Text>
          )}
        </View>
        {!Number.isNaN(data.minimumPayment) && (
          <Text className="ml-auto">
            {t("credit.payments.card.fromAmount", { amount: formatPrice(data.minimumPayment) })}
          </Text>
        )}
      </View>
    </TouchableOpacity>
  );
}
