/*
 * Shows the PayPal form in the shared payment sheet and passes onSubmit straight to it. Unlike
 * that sheet's default, a tap on the overlay closes this one.
 */
import type { Ref } from "react";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { PaymentFormSheet } from "./PaymentFormSheet";
import { PaypalForm, type PaypalFormProps } from "./PaypalForm";

type PaypalSheetProps = PaypalFormProps & { ref?: Ref<PageSheetHandle> };

export const PaypalSheet = ({ ref, onSubmit }: PaypalSheetProps) => (
  <PaymentFormSheet ref={ref} title="PayPal" closeOnOverlayTap>
    <PaypalForm onSubmit={onSubmit} />
  </PaymentFormSheet>
);
