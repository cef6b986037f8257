/*
 * Shows the receipt entirely from its route params, so nothing is fetched and it reads the same on
 * every render. On mounting it closes the charge that the payment screen opened and logs the
 * transaction once. The payment screen resets the stack to the card list and this receipt, so the
 * steps are no longer below it; the back press is taken over to leave by leavePayment.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import {
  getCreditPaymentCardIconByBrand,
  getCreditPaymentCardIconByType,
  smallBrand,
} from "@components/CreditPayments/cardIcons";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { FirstHeading } from "@components/DesignSystem/Text/FirstHeading";
import { Text } from "@components/DesignSystem/Text/Text";
import { closeCharge } from "@domain/credit/openCharge";
import { shortCardNumber } from "@domain/credit/shortCardNumber";
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import { tailwind } from "@lib/pure/tailwind";
import { onBackPress } from "@platform/backPress";
import { useFocusEffect } from "@react-navigation/native";
import { leavePayment } from "@routes/leavePayment";
import type { ScreenProps } from "@routes/routeParams";
import { Colors, Icons } from "@themes";
import { format } from "date-fns";
import { useCallback, useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";

/** The receipt of a payment. From here the ways lead out of it only. */
export function CreditPaymentsConfirmationSuccessContainer(
  props: ScreenProps<"CreditPaymentsConfirmationSuccess">,
) {
  const { navigation, route } = props;
  const { amount, amountLabel, card, debitCard, confirmationNumber, confirmationTime } = route.params;
  const { t } = useTranslation();
  // Prefixes the key: "operation" reads credit.confirmationSuccess.operation.
  const text = (key: string, values?: object) => t(`credit.confirmationSuccess.${key}`, { ...values });
  // Formats the moment stored in the params, not the current one, so the screen and the log agree
  // and a later render can't shift it.
  const time = format(confirmationTime, "dd MMM yyyy, HH:mm:ss");

  // An effect event reads the current props without being a dependency, which lets the effect
  // below run on mount alone. The amount travels as text and is logged as a number, "1099.5" as
  // 1099.5; an empty card description is logged as undefined.
  const log = useEffectEvent(() =>
    analyticsEvents.logEvent("transaccion", {
      screen_name: AnalyticsScreenNames.CreditPaymentsConfirmationSuccess.toLowerCase(),
      fecha_pago: time,
      importe_total: Number(amount),
      tipo_tarjeta: debitCard.cardBrand,
      numero_autorizacion: confirmationNumber,
      tipo_importe: amountLabel,
      tipo_tarjeta2: card.cardDescription.toLowerCase() || undefined,
    }),
  );
  useEffect(() => {
    // On the paid path useCardPayment calls beginCharge but leaves closing to this screen; without
    // this line the charge would stay open after its receipt was shown. It goes before the log, so
    // it doesn't depend on analytics.
    closeCharge();
    void log();
  }, []);

  // Bound to focus, so the handler is in place only while the receipt is in front; what
  // onBackPress returns serves as the cleanup.
  useFocusEffect(
    useCallback(
      () =>
        onBackPress((isEscape) => {
          // A back press leaves the payment and returns true, as handled. Escape does neither: it
          // returns false and the receipt stays.
          if (!isEscape) leavePayment(navigation);
          return !isEscape;
        }),
      [navigation],
    ),
  );

  // The label doubles as the React key below, so no two rows may share one. A row without a
  // picture shows its value alone.
  const rows = [
    {
      Icon: Icons.CreditCardRefresh,
      label: text("operation"),
      value: text("paymentTo", { cardTitle: card.cardDescription }),
    },
    {
      Icon: Icons.Card,
      label: text("brandCard"),
      picture: getCreditPaymentCardIconByType(card.cardDescription, "small"),
      value: shortCardNumber(card.cardMaskedNumber),
    },
    {
      Icon: Icons.Card,
      label: text("debitCard"),
      picture: getCreditPaymentCardIconByBrand(debitCard.cardBrand, smallBrand),
      value: shortCardNumber(debitCard.cardNumber),
    },
    { Icon: Icons.Verification, label: text("authorizedNumber"), value: confirmationNumber },
  ];

  // The amount is formatted here for reading, while the log above gets the bare number.
  return (
    <ScreenView containerClassName="bg-background">
      <ScrollView contentContainerStyle={tailwind`pb-8`}>
        <View style={tailwind`items-center bg-white px-4 py-6`}>
          <FirstHeading>
            <Text fontWeight="medium" className="text-center text-xl uppercase">
              {text("successfulPayment")}
            </Text>
          </FirstHeading>
          <Text className="pt-2 text-xs text-gray74">{time}</Text>
        </View>
        <View style={tailwind`items-center`}>
          <Icons.ElementMarvosaPointsBookmark />
          <View style={tailwind`absolute inset-0 items-center justify-center`}>
            <Icons.CheckboxCircle width={40} height={40} color={Colors.black} />
          </View>
        </View>
        <View style={tailwind`items-center px-4 py-6`}>
          <Text fontWeight="medium" className="text-center text-4xl uppercase">
            {formatCurrency(amount)}
          </Text>
          <Text className="text-xs text-gray74">{text("amount")}</Text>
        </View>
        <View style={tailwind`column gap-0.5`}>
          {rows.map(({ Icon, label, picture, value }) => (
            <View key={label} style={tailwind`flex-row items-center gap-3 bg-white p-3`}>
              <Icon color={Colors.black} />
              <View style={tailwind`flex-1 gap-1`}>
                <Text className="text-xs text-gray74">{label}</Text>
                <View style={tailwind`flex-row items-center gap-2`}>
                  {picture}
                  <Text className="shrink">{value}</Text>
                </View>
              </View>
            </View>
          ))}
        </View>
      </ScrollView>
    </ScreenView>
  );
}
