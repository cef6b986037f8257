/*
 * Puts the card form into a titled payment sheet. The ref reaches the sheet and `formProps` the
 * form, so a submitted card comes to the owner through `formProps.onSubmit`.
 */
import type { Ref } from "react";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { DebitCreditCardForm, type DebitCreditCardFormProps } from "./DebitCreditCardForm";
import { PaymentFormSheet } from "./PaymentFormSheet";

type DebitCreditCardSheetProps = { ref?: Ref<PageSheetHandle>; formProps?: DebitCreditCardFormProps };

/** Stays open until its owner closes it. */
export const DebitCreditCardSheet = ({ ref, formProps }: DebitCreditCardSheetProps) => (
  <PaymentFormSheet ref={ref} title="Credit / Debit Card">
    <DebitCreditCardForm {...formProps} />
  </PaymentFormSheet>
);
