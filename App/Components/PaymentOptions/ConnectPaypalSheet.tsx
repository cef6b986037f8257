/*
 * Puts the PayPal form in a page sheet under a header with a way back. The owner's ref reaches the
 * sheet, `onClose` the header, and the remaining props the form.
 */
import type { ComponentProps, Ref } from "react";
import PageSheet, { type PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { HeaderCard } from "./HeaderCard";
import { PaypalForm } from "./PaypalForm";

type ConnectPaypalSheetProps = ComponentProps<typeof PaypalForm> & {
  ref?: Ref<PageSheetHandle>;
  /** Runs the way back; the sheet closes without it too. */
  onClose: () => void;
};

export const ConnectPaypalSheet = ({ ref, onClose, ...form }: ConnectPaypalSheetProps) => (
  <PageSheet
    ref={ref}
    aria-label="Connect PayPal"
    HeaderComponent={<HeaderCard title="Connect PayPal" onGoBack={onClose} />}
  >
    <PaypalForm {...form} />
  </PageSheet>
);
