import { useBag } from "@domain/bag";
import { freshBasket } from "@domain/bag/basketQuery";
import { endCheckout } from "@domain/bag/checkoutBasket";
import { forgetOrderedBasket } from "@domain/bag/forgetOrderedBasket";
import { isStorefront } from "@domain/webSession/isStorefront";
import { usePaying } from "@hooks/usePaying";
import { noop } from "@lib/pure/noop";
import { ToastHelper } from "@lib/ToastHelper";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { type Outcome, useOutcome } from "./useOutcome";

type Ending = Exclude<Outcome, "unpaid">;

const isConfirmation = (url: string) => url.includes("confirmar") && isStorefront(url);

/** What becomes of an order: told by the shop's pages, and asked for where they can't tell. */
export function useOrder() {
  const { t } = useTranslation();
  const { refreshBag } = useBag();
  const askForOutcome = useOutcome();
  const [stage, setStage] = useState<"pages" | "asking" | "failure" | Ending>("pages");
  const [hasOrdered, setHasOrdered] = useState(false);
  const address = useRef("");
  const confirmed = useRef(new Set<string>());
  const isClosed = useRef(false);
  usePaying(!hasOrdered && (stage === "pages" || stage === "asking"));

  /** The ordered basket is gone from the shop: the shopper goes on with the next one. */
  const startNextBag = async () => {
    forgetOrderedBasket();
    await refreshBag().catch(noop); // the bag itself shows what failed
  };

  /** The confirmation tells it before it shows, also when the shop can't be asked. */
  const learnOutcome = async () =>
    isConfirmation(address.current) ? "ordered" : await askForOutcome().catch(noop);

  /** An order may be taken although the shop's answer got lost: nobody may be asked to pay for it again. */
  const findOut = async (goOnUnpaid: () => void) => {
    setStage("asking");
    const outcome = await learnOutcome();
    if (!outcome) return setStage("failure");
    if (outcome === "unpaid") return goOnUnpaid();
    setStage(outcome);
    // A confirmation that the system has ended later: the next bag may hold something by now.
    if (!isClosed.current && !confirmed.current.has(address.current)) await startNextBag();
  };

  /** Who doesn't wait for the answer to a payment may have paid, too: the bag tells what it finds. */
  const lookBack = useEffectEvent(() => {
    isClosed.current = true;
    const hasSeenEnd = stage === "ordered" || stage === "gone" || confirmed.current.size > 0;
    if (!hasSeenEnd && !isConfirmation(address.current)) return void freshBasket().catch(noop);
    endCheckout();
    if (hasSeenEnd) return;
    ToastHelper.success(t("checkout.ordered.note"));
    void startNextBag();
  });
  useEffect(() => () => lookBack(), []);

  return {
    stage,
    findOut,
    startNextBag,
    showPages: () => setStage("pages"),
    fail: () => setStage("failure"),
    /** Where the pages lead. Tells whether the order is confirmed now: each page is told several times. */
    follow(url: string, isLoading: boolean) {
      address.current = url;
      if (isLoading || !isConfirmation(url) || confirmed.current.has(url)) return false;
      confirmed.current.add(url);
      setHasOrdered(true);
      return true;
    },
  };
}
