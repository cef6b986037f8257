/*
 * Opens a sheet for one card and sends the request that blocks or unblocks it. Opening either
 * starts that request at once or leaves the sheet at its question, whose confirmation runs the
 * same start. The view inside gets the request object and draws its progress from it. A stored
 * mark remembers that a start was tried, and a ref holds the id of the card being changed.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { isCardFrozen } from "@domain/credit/cardHelpers";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { useToggleCard } from "@domain/credit/useToggleCard";
import { usePhoneOnItsSide } from "@hooks/usePhoneOnItsSide";
import { tailwind } from "@lib/pure/tailwind";
import { ToastHelper } from "@lib/ToastHelper";
import { AsyncStorageKeys, getAsyncStorageItemBoolean, setAsyncStorageItem } from "@storage";
import { onlineManager } from "@tanstack/react-query";
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { useWindowDimensions } from "react-native";
import PageSheet, { type PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { ToggleCardView } from "./ToggleCardView";

export type ToggleCardSheetHandle = { open: (card: MarvosaCard) => void; close: () => void };

type ToggleCardSheetProps = { ref?: Ref<ToggleCardSheetHandle> };

/** Turns a card off, or on again, and tells how it went. Only the first time it asks before. */
export function ToggleCardSheet({ ref }: ToggleCardSheetProps) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const isOnItsSide = usePhoneOnItsSide();
  const sheet = useRef<PageSheetHandle>(null);
  const [card, setCard] = useState<MarvosaCard>();
  const request = useToggleCard();
  /** The card whose request is under way: a second tap doesn't send it again. */
  const running = useRef<string>(undefined);

  const start = (card: MarvosaCard) => {
    // Set before the network is checked, so a try without a network counts as the first one too.
    setAsyncStorageItem(AsyncStorageKeys.creditTurnedOffInitiated, true);
    // By default TanStack Query would hold a mutation back and send it once the network returns.
    // Leaving here keeps nothing waiting, and running stays empty, so the next tap can start.
    if (!onlineManager.isOnline()) {
      ToastHelper.error(t("noConnection"));
      return;
    }
    // A ref changes at once, where state would wait for a render: the second of two quick taps
    // already sees it.
    if (running.current) return;
    running.current = card.id;
    const { TurnOffCard, TurnOnCard } = AnalyticsScreenNames;
    const screenName = isCardFrozen(card) ? TurnOnCard : TurnOffCard;
    request.mutate(
      { cardToken: card.id, action: isCardFrozen(card) ? "UNBLOCK" : "BLOCK" },
      {
        onSuccess: () => analyticsEvents.logScreenView({ screenName }),
        onSettled: () => {
          // Runs after a failure as well; otherwise another try would be stopped above.
          running.current = undefined;
        },
      },
    );
  };

  const close = () => sheet.current?.close();

  useImperativeHandle(ref, () => ({
    open(card) {
      // The same card opened again during its request skips all this and shows the progress.
      // Another card drops the former outcome first, and running is emptied by hand rather than
      // left to the earlier request.
      if (running.current !== card.id) {
        running.current = undefined;
        request.reset();
        setCard(card);
        const isKnown = getAsyncStorageItemBoolean(AsyncStorageKeys.creditTurnedOffInitiated);
        // The card is passed along because the state set above can't be read before the next
        // render. A frozen card is never asked about first.
        if (isKnown || isCardFrozen(card)) start(card);
      }
      sheet.current?.open();
    },
    close,
  }));

  return (
    <PageSheet
      ref={sheet}
      aria-label={t(
        isCardFrozen(card) ? "credit.resume.turnOnCard" : "credit.confirmationSheet.turnOffTitle",
      )}
      modalHeight={height * (isOnItsSide ? 0.95 : 0.75)}
      scrollViewProps={{ contentContainerStyle: tailwind`grow` }}
    >
      {card && <ToggleCardView card={card} request={request} onStart={() => start(card)} onClose={close} />}
    </PageSheet>
  );
}
