/*
 * Lets the holder choose between the amounts a card offers and one typed freely, and hands the
 * choice over as a PaymentAmountSelection. useAmountChoice holds the state, and each press,
 * keystroke or blur goes through its change function. A fixed amount is handed over at once; a
 * typed one is formatted and checked, and then passes through a debounced callback. The owner
 * holds the card, so picking another comes back as a new card prop.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { PaymentAmountVariants } from "@domain/credit/PaymentAmountVariants";
import type { PayableCard, PaymentAmountSelection } from "@domain/credit/payment.types";
import { useDebounceCallback } from "@hooks/useDebounceCallback";
import { fillDecimals, typedAmount } from "@lib/pure/amounts/formatNumber";
import { formatPrice } from "@lib/pure/amounts/formatPrice";
import { tailwind } from "@lib/pure/tailwind";
import { platformOS } from "@lib/utils/platformOS";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { type TextInputInstance, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { AmountStepFrame } from "./AmountStepFrame";
import { CardToPay } from "./CardToPay";
import { FreeAmountField } from "./FreeAmountField";
import { PaymentSelectionItem } from "./PaymentSelectionItem";
import { useAmountChoice } from "./useAmountChoice";

type PayCardSelectAmountSectionProps = {
  cardsData: readonly PayableCard[];
  card: PayableCard;
  /** What was chosen before, when the holder comes back. */
  selectedAmountData?: PaymentAmountSelection;
  /** The holder is back because the card owes another amount now. */
  hasChanged?: boolean;
  onSelectCard: (cardId: string) => void;
  /**
   * The selection's value is text without grouping commas, for fixed and typed amounts alike.
   */
  onContinue: (selection: PaymentAmountSelection) => void;
};

/** The keyboard opens once the row has been seen to be chosen. */
const FOCUS_DELAY = platformOS.isIOS ? 1000 : 1500;

/**
 * The result is dropped on purpose: no step waits for the logging.
 */
const log = (name: string) =>
  void analyticsEvents.logInteraction(name, AnalyticsScreenNames.CreditPaymentsSelectAmount);

/** How much to pay for one of the holder's own cards. */
export function PayCardSelectAmountSection(props: PayCardSelectAmountSectionProps) {
  const { cardsData, card, selectedAmountData, hasChanged, onSelectCard, onContinue } = props;
  const { t } = useTranslation();
  const freeField = useRef<TextInputInstance>(null);
  const { amounts, chosen, isFree, typed, hasError, change } = useAmountChoice(card, selectedAmountData);
  const freeLabel = t("credit.paymentsDetail.otherAmount");
  // Judged by the number and not by the text, so "0" counts as typed but not as payable.
  const isPayable = typedAmount(typed) > 0;

  // The condition is tested when the delay ends. It needs the callback of the latest render,
  // because the press that starts the delay may come from a render in which isFree was still
  // false.
  const focusFreeField = useDebounceCallback(() => {
    // Who has typed already may have gone on.
    if (isFree && !typed) freeField.current?.focus();
  }, FOCUS_DELAY);
  // Completes the cents when the field is left: "1234567.8" becomes "1,234,567.80".
  const finalFormatting = () => change((choice) => ({ typed: fillDecimals(choice.typed) }));

  // Blurring a focused field runs finalFormatting, so the change that empties the text comes after
  // it. The old amount and its error are then gone if the holder returns to the free row.
  const chooseFixed = (id: PaymentAmountVariants, label: string) => {
    log(label);
    freeField.current?.blur();
    change(() => ({ id, typed: "", hasError: false }));
  };
  // Called without typing, on a press or on focus, it only marks the row and leaves text and error
  // alone. With typing, an emptied field is an error at once, while "0" isn't one until Continue
  // is pressed.
  const chooseFree = (typing?: { typed: string }) => {
    log(freeLabel);
    change(() => ({
      id: PaymentAmountVariants.OTHER_AMOUNT,
      ...(typing && { ...typing, hasError: !typing.typed }),
    }));
  };

  // Pressed twice, it still hands over once.
  const handOverFree = useDebounceCallback(() => {
    // Tested again when the callback runs, since proceed calls it even when the amount isn't
    // payable.
    if (!isFree || !isPayable) return;
    onContinue({
      selectedId: PaymentAmountVariants.OTHER_AMOUNT,
      label: freeLabel,
      value: fillDecimals(typed).replaceAll(",", ""),
      isOtherValue: true,
    });
  });
  const proceed = () => {
    log("continuar");
    // A fixed amount needs no check here, as rows without a positive value can't be pressed. Its
    // value isn't padded: 99.5 goes out as "99.5".
    if (chosen) {
      onContinue({
        selectedId: chosen.id,
        label: t(chosen.label),
        value: String(chosen.value),
        isOtherValue: false,
      });
      return;
    }
    finalFormatting();
    // Marks an empty or zero amount. The handover below then stops at its own test, so the holder
    // stays on this step and sees the error.
    change(() => ({ hasError: !isPayable }));
    handOverFree();
  };

  // Continue is blocked only while no row is chosen at all. A fixed row is disabled unless its
  // value is above 0, which also covers NaN, since NaN > 0 is false; such a row shows no price
  // either.
  return (
    <AmountStepFrame disabled={!chosen && !isFree} isTypedLast={isFree} onContinue={proceed}>
      {hasChanged && (
        <View role="alert" aria-live="polite" style={tailwind`mb-8 bg-lightOrange p-4`}>
          <Text>{t("credit.payments.amountChanged")}</Text>
        </View>
      )}
      <Text role="heading" className="pb-3 text-xs uppercase">
        {t("credit.paymentsDetail.cardToPay")}
      </Text>
      <CardToPay cardsData={cardsData} card={card} onSelectCard={onSelectCard} />
      <Text role="heading" className="pb-3 pt-8 text-xs uppercase">
        {t("credit.paymentsDetail.selectPayment")}
      </Text>
      <View role="radiogroup" aria-label={t("credit.paymentsDetail.selectPayment")} style={tailwind`gap-px`}>
        {amounts.map(({ id, label, value }) => (
          <PaymentSelectionItem
            key={id}
            label={t(label)}
            rightContent={Number.isNaN(value) ? undefined : formatPrice(value)}
            selected={id === chosen?.id}
            disabled={!(value > 0)}
            onPress={() => chooseFixed(id, t(label))}
          />
        ))}
        <PaymentSelectionItem
          label={freeLabel}
          selected={isFree}
          onPress={() => {
            // The row is marked first and the focus follows after the delay, and then only if
            // nothing has been typed.
            chooseFree();
            focusFreeField();
          }}
          rightContent={
            <FreeAmountField
              ref={freeField}
              label={freeLabel}
              value={typed}
              hasError={hasError}
              isIdle={!isFree}
              onFocus={() => chooseFree()}
              onBlur={finalFormatting}
              onChange={(text) => chooseFree({ typed: text })}
            />
          }
        />
      </View>
    </AmountStepFrame>
  );
}
