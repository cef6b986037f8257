import { forgetBalances } from "@domain/credit/forgetBalances";
import {
  askToPayUnread,
  beginCharge,
  beginPayment,
  closeCharge,
  closePayment,
  tellNotCharged,
  tellPaid,
  tellUnknownCharge,
} from "@domain/credit/openCharge";
import type { PaymentReceipt } from "@domain/credit/payment.types";
import { messageOf, outcomeOf, refusalText } from "@domain/credit/paymentErrors";
import { holdsSession, usePayMarvosaCard } from "@domain/credit/usePayMarvosaCard";
import { useDebtReader } from "@domain/credit/usePaymentsCreditCards";
import { usePhoneOnItsSide } from "@hooks/usePhoneOnItsSide";
import { generateUUID } from "@lib/pure/generateUUID";
import { isRecord } from "@lib/pure/isRecord";
import { noop } from "@lib/pure/noop";
import { ToastHelper } from "@lib/ToastHelper";
import { askBeforeClosing } from "@platform/askBeforeClosing";
import { onBackPress } from "@platform/backPress";
import { whenInFront } from "@platform/whenInFront";
import { HeaderHeightContext } from "@react-navigation/elements";
import { StackActions, useFocusEffect } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { onlineManager } from "@tanstack/react-query";
import { use, useCallback, useEffect, useEffectEvent, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { authenticationOf, chargeOf } from "./paymentRequests";
import { receiptOf } from "./receiptOf";

/** The screens that have had their payment. A browser's forward button brings them back, which must not pay again. */
const begun = new Set<string>();

/**
 * Authenticates the payment, waits for the holder's word to their bank, and charges. Until the charge begins the
 * holder may go back and nothing happens; from then on the screen stays until it is known what became of it.
 */
export function useCardPayment({ navigation, route }: ScreenProps<"CreditPaymentWebView">) {
  const { t } = useTranslation();
  const payment = route.params;
  const headerHeight = use(HeaderHeightContext) ?? 0;
  const isOnItsSide = usePhoneOnItsSide();
  const readDebt = useDebtReader(payment.amount, payment.creditCard?.id);
  const { authenticatePayment, applyPayment } = usePayMarvosaCard();
  const [correlationId] = useState(generateUUID);
  const [challenge, setChallenge] = useState<{ html: string; token: string }>();
  const stage = useRef<"open" | "charging" | "over">("open");
  /** Android makes all screens anew when the size of texts changes; a charge goes on without its own. */
  const isGone = useRef(false);

  const leave = () => {
    stage.current = "over";
    // This screen, even when a link has opened another one above it.
    navigation.dispatch(({ key }) => ({ ...StackActions.pop(), source: route.key, target: key }));
  };

  /** The steps are in front again. They tell by themselves when the debt is another one. */
  const giveUp = async (tell = noop) => {
    if (stage.current === "over") return;
    stage.current = "over";
    await whenInFront();
    leave();
    tell();
    closePayment();
  };
  const refuse = (code?: unknown) =>
    giveUp(() => {
      // In the gap above what was to be paid: the last step is in front again, below its title and the steps.
      ToastHelper.error(t(refusalText(code)), { topOffset: headerHeight + (isOnItsSide ? 0 : 134) });
    });

  const charge = async (token: string) => {
    stage.current = "charging";
    setChallenge(undefined);
    navigation.setOptions({ gestureEnabled: false, headerLeft: () => null });
    const mayClose = askBeforeClosing();
    await chargeAndTell(token).finally(mayClose);
  };

  const chargeAndTell = async (token: string) => {
    const owes = await readDebt();
    const isSignedIn = await holdsSession();
    if (isGone.current) return; // the new screens have told already that nothing was charged
    if (!isSignedIn) {
      leave();
      return tellNotCharged();
    }
    if (!onlineManager.isOnline()) return refuse(); // never sent, so never made
    if (owes === false) return giveUp(); // paid elsewhere while the bank asked
    beginCharge();
    const outcome = await outcomeOf(applyPayment(chargeOf(payment, token, correlationId)));
    if (outcome?.isPaid === false) return refuse(outcome.code).then(closeCharge);

    forgetBalances();
    const receipt = outcome && receiptOf(payment, outcome.transaction); // with the time of the payment
    await whenInFront();
    stage.current = "over";
    if (receipt) return showReceipt(receipt);
    navigation.popToTop();
    tellUnknownCharge();
  };

  /** The steps are gone with it: nobody comes back to a payment that is done and pays again. */
  const showReceipt = (receipt: PaymentReceipt) => {
    if (isGone.current) return tellPaid(receipt);
    navigation.reset({
      index: 1,
      routes: [
        { name: Routes.CreditPayments },
        { name: Routes.CreditPaymentsConfirmationSuccess, params: receipt },
      ],
    });
  };

  const goOn = async (answer: Awaited<ReturnType<typeof authenticatePayment>>, owes?: boolean) => {
    if (stage.current !== "open") return;
    const { status, message, token, html, skip3ds } = answer ?? {};
    if (status === "FAILED") return refuse(message);
    if (!token || !(skip3ds || html)) return refuse();
    const isWanted = owes ?? (await askToPayUnread(payment.amount.value));
    if (!isWanted) return giveUp();
    if (stage.current !== "open") return;
    if (skip3ds) await charge(token);
    else if (html) setChallenge({ html, token });
  };

  const authenticate = useEffectEvent(async () => {
    if (begun.has(route.key)) return leave();
    begun.add(route.key);
    beginPayment();
    await Promise.all([authenticatePayment(authenticationOf(payment, correlationId)), readDebt()])
      .then(([answer, owes]) => goOn(answer, owes))
      .catch((error) => refuse(messageOf(error)));
  });
  useEffect(() => void authenticate(), []);

  useEffect(() => {
    const stopListening = navigation.addListener("beforeRemove", (event) => {
      if (stage.current === "charging") return event.preventDefault();
      if (stage.current === "open") closePayment();
      stage.current = "over";
    });
    isGone.current = false;
    return () => {
      stopListening();
      isGone.current = true;
      if (stage.current === "open") stage.current = "over";
    };
  }, [navigation]);
  useFocusEffect(useCallback(() => onBackPress(() => stage.current === "charging"), []));

  return {
    /** The bank's question, while it waits for an answer. */
    html: challenge?.html,
    /** Whether it was really answered, the server finds out from the bank. */
    hear(text: string) {
      if (!challenge || stage.current !== "open") return;
      const answer = read(text);
      if (answer.result === "SUCCESS") void charge(challenge.token);
      else refuse(answer.message);
    },
  };
}

function read(text: string): Record<string, unknown> {
  try {
    const answer: unknown = JSON.parse(text);
    return isRecord(answer) ? answer : {};
  } catch {
    return {};
  }
}
