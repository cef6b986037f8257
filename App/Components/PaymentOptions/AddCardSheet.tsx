/*
 * Puts the card form in a page sheet under a header with a way back. The owner holds the sheet's
 * ref, and whatever isn't `ref` or `onClose` goes on to the form untouched, so the form's props
 * can change without a change here.
 */
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import type { ComponentProps, Ref } from "react";
import PageSheet, { type PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { CardForm } from "./CardForm";
import { HeaderCard } from "./HeaderCard";

type AddCardSheetProps = ComponentProps<typeof CardForm> & {
  ref?: Ref<PageSheetHandle>;
  /** Runs the way back; the sheet closes without it too. */
  onClose: () => void;
};

export function AddCardSheet({ ref, onClose, ...form }: AddCardSheetProps) {
  useLogScreenAnalytics("Credit Add Card");
  return (
    <PageSheet
      ref={ref}
      aria-label="Add Card"
      HeaderComponent={<HeaderCard title="Add Card" onGoBack={onClose} />}
    >
      <CardForm {...form} />
    </PageSheet>
  );
}
