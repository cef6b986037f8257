import { AppConstants } from "@lib/AppConstants";
import { regexp } from "@lib/pure/regexp";
import type { TFunction } from "i18next";
import { string } from "yup";

/** What the holder types of a card, each field with its messages. */
export const cardRules = (t: TFunction) => ({
  cardNumber: string()
    .required(t("credit.form.pleaseComplete"))
    .min(AppConstants.CREDIT_CARD_INPUT_MASK.length, t("credit.addCard.error.countOfDigits")),
  month: string().required(t("credit.addCard.error.monthRequired")),
  year: string().required(t("credit.addCard.error.yearRequired")),
  securityCode: string()
    .required(t("credit.form.pleaseComplete"))
    .matches(regexp.onlyDigits, t("credit.form.pleaseValidCVV"))
    .min(3, t("credit.addCard.error.cardCvvMinLength")),
});
