/*
 * Runs whole card payments against the sandbox server and checks what the holder is told, which
 * routes are left and what the card still owes. A test sets its faults in the sandbox, pay() opens
 * the payment screen above two empty steps, and answer() plays the bank's messages into the page's
 * iframe. The debit card's number decides the path: ASKED brings up the bank's page, UNASKED goes
 * on to the charge without it. Each test gets its own sandbox, but the query client and the toast
 * spy are shared, so beforeEach empties them.
 */
import "../../../scripts/jest/spanish";
import { tellOpenCharge } from "@domain/credit/openCharge";
import type {
  DebitCardSelection,
  PayableCard,
  PaymentAmountSelection,
  PaymentReceipt,
} from "@domain/credit/payment.types";
import { queryClient } from "@domain/queryClient";
import { ToastHelper } from "@lib/ToastHelper";
import { openWork } from "@platform/openWork";
import { navigationRef, Routes } from "@routes/RootNavigation";
import type { RouteParams } from "@routes/routeParams";
import { onlineManager } from "@tanstack/react-query";
import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react";
import { Platform } from "react-native";
import { cardRefusal } from "../../../sandbox/servers/graphql/answers";
import type { StoreCard } from "../../../sandbox/store/types";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { CreditPaymentsConfirmationSuccessContainer } from "./CreditPaymentsConfirmationSuccessContainer";
import { CreditPaymentWebViewContainer } from "./CreditPaymentWebViewContainer";

const { CreditPayments, CreditPaymentDetail, CreditPaymentWebView, CreditPaymentsConfirmationSuccess } =
  Routes;

/**
 * The same digits as ownCard's number, without the spaces; the sandbox finds the card by them.
 */
const PAID = "6048310052764417";
const ownCard = {
  id: "sc-vanta-4417",
  cardNumber: "6048 3100 5276 4417",
  maskedCardNumber: "4417",
  cardDescription: "VANTA",
} as PayableCard;
/**
 * Only the number differs between debit cards, so it alone selects how the sandbox treats a
 * payment.
 */
const newCard = (cardNumber: string): DebitCardSelection => ({
  isNewCard: true,
  newDebitCard: {
    cardNumber,
    expirationMonth: "12",
    expirationYear: "2040",
    securityCode: "123",
    storeCard: false,
  },
});
const ASKED = "4152310000112233";
const UNASKED = "4152310000112500";
const AUTHENTICATION = "authenticatePaymentWithNewDebitCard";

let sandbox: Sandbox;
const tell = jest.spyOn(ToastHelper, "error");

const names = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
/**
 * Looked up anew at each call, since a charge changes it. The card starts at 18,450.75, so one
 * payment of 450.25 leaves 18,000.50 and a second would leave 17,550.25.
 */
const balance = () => sandbox.world.cards.byNumber(PAID)?.balance;

const typed: PaymentAmountSelection = {
  selectedId: 3,
  label: "Otra cantidad",
  value: "450.25",
  isOtherValue: true,
};
/**
 * Exactly what the card owes at the start. Once something has been paid elsewhere, this amount is
 * more than the debt.
 */
const total: PaymentAmountSelection = {
  selectedId: 4,
  label: "Importe total",
  value: "18450.75",
  isOtherValue: false,
};

function pay(debitCard: string, payForOtherCardNumber = "", amount = typed) {
  // The payment goes either to the holder's own card or to another number, so creditCard is
  // undefined as soon as a number is given.
  const params: RouteParams["CreditPaymentWebView"] = {
    amount,
    debitCard: newCard(debitCard),
    creditCard: payForOtherCardNumber ? undefined : ownCard,
    payForOtherCardNumber,
  };
  // The two steps below render nothing, but they must be in the routes: a failed payment goes back
  // to CreditPaymentDetail, and names() shows whether it got there.
  openScreens(
    {
      [CreditPayments]: null,
      [CreditPaymentDetail]: null,
      [CreditPaymentWebView]: CreditPaymentWebViewContainer,
      [CreditPaymentsConfirmationSuccess]: CreditPaymentsConfirmationSuccessContainer,
    },
    {
      routes: [
        { name: CreditPayments },
        { name: CreditPaymentDetail },
        { name: CreditPaymentWebView, params },
      ],
    },
  );
}

/** The bank's page, once it is there, tells how it ended. */
async function answer(...messages: string[]) {
  // Waits for the iframe, whose window has to be the source of the messages, as it would be for a
  // real page of the bank.
  const { contentWindow: source } = await screen.findByTitle<HTMLIFrameElement>("3rd Party Bank");
  // The sandbox holds every payment approved, whatever the messages say. After a no it is
  // therefore the screen, not the server, that must keep from charging.
  for (const payment of sandbox.world.cards.payments.values()) payment.challenge = "approved";
  act(() => {
    // All messages go out within one act, so a second one arrives before React has rendered what
    // the first one changed.
    for (const data of messages) window.dispatchEvent(new MessageEvent("message", { data, source }));
  });
}

/** Changes what the server says, but not what it does. */
function answerWith(field: string, change: object) {
  const { fetch } = globalThis;
  // The request still reaches the sandbox, and only its answer is rewritten. That is how a charge
  // can be booked although the answer says that it failed.
  globalThis.fetch = async (input, init) => {
    const response = await fetch(input, init);
    const text = await response.text();
    // The body has been read and can't be read again, so a new response is needed. An empty text
    // becomes null because a status such as 204 allows no body, not even an empty one.
    if (!text.includes(`"${field}":{`)) return new Response(text || null, response);
    const { data } = JSON.parse(text);
    return Response.json({ data: { [field]: { ...data[field], ...change } } });
  };
}

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  tell.mockClear();
  await signIn(sandbox);
});

const YES = '{"result":"SUCCESS"}';

test("a yes that comes twice, after the session ran out, pays once; the steps go with the receipt", async () => {
  pay(ASKED);
  await screen.findByTitle("3rd Party Bank");
  expect(openWork.isPaying()).toBe(true);
  // The refresh tokens stay valid, so the session can be renewed and the charge still go through.
  sandbox.world.sessions.expireAll();
  await answer(YES, YES, "{}");
  await screen.findByText("Pago a VANTA");
  expect(openWork.isPaying()).toBe(false);
  screen.getByText("$450.25");
  // Detail and payment are both gone, so going back from the receipt can't lead into the payment
  // again.
  expect(names()).toEqual([CreditPayments, CreditPaymentsConfirmationSuccess]);
  expect(balance()).toBe(18_000.5);
  expect(tell).not.toHaveBeenCalled();
});

const TIMEOUT = "Su solicitud de pago ha caducado. Inténtalo de nuevo";

// Each row gives the debit card, another's store card if any, the bank's message if any, a part of
// the toast and, in the last two, the answer to be changed.
test.each([
  ["the bank says no", ASKED, "", '{"message":"PAY_ERR_010"}', "(PAY010)"],
  ["the page tells what nobody understands", ASKED, "", "loaded", TIMEOUT],
  ["the page tells of something else", ASKED, "", '{"token":"4152"}', TIMEOUT],
  ["the debit card is refused", "4152310000112003", "", "", "(PAY003)"],
  ["the authentication fails without a reason", "4152310000112999", "", "", TIMEOUT],
  ["the store card is refused", UNASKED, "6048110059037005", "", "(PAY005)"],
  ["the charge fails with a reason", UNASKED, "6048110059037999", "", "(PAY005)", "applyDebitCardPayment"],
  ["a failed authentication could be charged", UNASKED, "", "", "(PAY005)", AUTHENTICATION],
])(
  "%s: back to the last step, which tells why",
  async (_case, debitCard, other, message, text, failing = "") => {
    answerWith(failing, { status: "FAILED", message: "PAY_ERR_005" });
    pay(debitCard, other);
    if (message) await answer(message, message);
    await waitFor(() => expect(names()).toEqual([CreditPayments, CreditPaymentDetail]));
    // Comparing the whole list also catches a reason that is told twice, which the doubled message
    // might cause.
    expect(tell.mock.calls.map(([told]) => told)).toEqual([expect.stringContaining(text)]);
    expect(balance()).toBe(18_450.75);
  },
);

test("without a network nothing is charged, and that is what the holder is told", async () => {
  pay(ASKED);
  await screen.findByTitle("3rd Party Bank");
  // The network goes after the authentication but before the yes, so it is the charge that finds
  // none.
  onlineManager.setOnline(false);
  await answer(YES);
  await waitFor(() => expect(names()).toEqual([CreditPayments, CreditPaymentDetail]));
  // The manager is shared by the whole file. It goes online again before the checks below, so that
  // one of them failing doesn't leave later tests offline.
  onlineManager.setOnline(true);
  expect(tell.mock.calls.map(([told]) => told)).toEqual([
    expect.stringContaining("Revisa tu conexión a internet"),
  ]);
  expect(balance()).toBe(18_450.75);
});

test.each([
  ["before the holder pressed", UNASKED],
  ["while the bank asked", ASKED],
])("a debt that was paid elsewhere %s isn't charged", async (_case, debitCard) => {
  const { cards } = sandbox.world;
  // Paying 450.75 brings the debt from 18,450.75 to 18,000, so the total chosen before is no
  // longer owed.
  const payElsewhere = () => cards.pay(cards.get(ownCard.id, "abAna0001") as StoreCard, 450.75);
  // Without the bank's page there is no pause in which to pay elsewhere, so that row pays before
  // the screens open.
  if (debitCard === UNASKED) payElsewhere();
  pay(debitCard, "", total);
  if (debitCard === ASKED) {
    await screen.findByTitle("3rd Party Bank");
    payElsewhere();
    await answer(YES);
  }
  await waitFor(() => expect(names()).toEqual([CreditPayments, CreditPaymentDetail]));
  // No request at all, which is more than a charge that the server refused.
  expect(sandbox.faults.requests("graphql", "ApplyDebitCardPayment")).toEqual([]);
  expect([balance(), tell.mock.calls]).toEqual([18_000, []]);
});

test("while the debt can't be read, the holder says whether it is still to be paid, and pays once", async () => {
  // Has no limit of times, so the debt stays unreadable until the faults are cleared below.
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCards", status: 500 });
  // Waits longer than the usual second. The question is awaited twice, which is why the test has
  // ten seconds instead of Jest's five.
  const question = () => screen.findByText("No pudimos comprobar cuánto debes", {}, { timeout: 4000 });
  pay(UNASKED, "", total);
  await question();
  fireEvent.click(screen.getByText("Cancelar"));
  await waitFor(() => expect(names()).toEqual([CreditPayments, CreditPaymentDetail]));
  expect(balance()).toBe(18_450.75);
  cleanup();

  pay(ASKED, "", total);
  await question();
  fireEvent.click(screen.getByText("Pagar $18,450.75"));
  // Cleared only after the holder has answered; earlier, the debt could be read and the question
  // would not come.
  sandbox.faults.clear();
  await answer(YES, YES);
  await screen.findByText("Pago a VANTA");
  expect(balance()).toBe(0);
}, 10_000);

test("a session that has ended before the charge: nothing is sent, and the holder is told so", async () => {
  pay(ASKED);
  await screen.findByTitle("3rd Party Bank");
  // With the refresh tokens gone too, the session can't be renewed, so the charge can't be sent
  // and it is certain that nothing was paid.
  sandbox.world.sessions.expireAll({ refreshTokensToo: true });
  await answer(YES);
  await screen.findByText("Tu pago no se realizó");
  fireEvent.click(screen.getByText("OK"));
  expect(sandbox.faults.requests("graphql", "ApplyDebitCardPayment")).toEqual([]);
  expect(names()).toEqual([CreditPayments, CreditPaymentDetail]);
});

test("a phone that takes the screens away while the bank asks tells afterwards that nothing was charged", async () => {
  const system = jest.replaceProperty(Platform, "OS", "android");
  pay(ASKED);
  await screen.findByTitle("3rd Party Bank");
  // Unmounts everything while the bank's page is open, without any answer having come.
  cleanup();
  pay(UNASKED, "6048110059037005");
  await act(tellOpenCharge);
  fireEvent.click(await screen.findByText("OK"));
  await waitFor(() => expect(names()).toEqual([CreditPayments, CreditPaymentDetail]));
  // Asked a second time, it has nothing left to tell.
  await act(tellOpenCharge);
  expect(screen.queryByText("Tu pago no se realizó")).toBeNull();
  system.restore();
});

test("a charge that outlives its screen tells its end once it is known, and not before", async () => {
  // Keeps the charge open for half a second, long enough to replace the screens under it.
  sandbox.faults.add({ service: "graphql", only: "ApplyDebitCardPayment", delay: 500 });
  pay(UNASKED);
  const charges = () => sandbox.faults.requests("graphql", "ApplyDebitCardPayment");
  // The charge has to be on its way before the screens go; otherwise this would be a payment that
  // was left before the charge.
  await waitFor(() => expect(charges()).toHaveLength(1));
  cleanup();
  openScreens({ [CreditPayments]: null }, { routes: [{ name: CreditPayments }] });
  // The charge is still running, so there is no end to tell yet and no dialog may appear.
  await act(tellOpenCharge);
  expect(screen.queryByText("OK")).toBeNull();
  await screen.findByText("Pago correcto");
  fireEvent.click(screen.getByText("OK"));
  await act(tellOpenCharge);
  expect(screen.queryByText("OK")).toBeNull();
  expect(balance()).toBe(18_000.5);
});

const sendTwice = () =>
  sandbox.faults.add({ service: "graphql", only: "ApplyDebitCardPayment", repeat: true, times: 1 });

// The flag tells whether the sandbox books the charge. The holder can't know, so every row must
// end in the same words, and only the balance differs.
test.each([
  ["that reaches the server twice", true, sendTwice],
  [
    "that reaches the server twice, and a third time since the session has run out,",
    true,
    () => {
      const { cards, sessions } = sandbox.world;
      // Kept before pay is replaced, or the replacement would call itself. The session thus runs
      // out while the first request is being booked.
      const { pay: book } = cards;
      cards.pay = (...charge) => {
        sessions.expireAll();
        return book(...charge);
      };
      sendTwice();
    },
  ],
  [
    "that reaches the server twice, the second time after the session has ended,",
    true,
    () => {
      const { cards, sessions } = sandbox.world;
      const { pay: book } = cards;
      cards.pay = (...charge) => {
        sessions.expireAll({ refreshTokensToo: true });
        return book(...charge);
      };
      sendTwice();
    },
  ],
  [
    "whose token the server calls unknown",
    true,
    () => answerWith("applyDebitCardPayment", { status: "FAILED", message: "PAY_ERR_008" }),
  ],
  [
    "that fails without a reason",
    true,
    () => answerWith("applyDebitCardPayment", { status: "FAILED", message: "Payment failed" }),
  ],
  [
    "whose answer is empty",
    true,
    () => answerWith("applyDebitCardPayment", { status: null, message: null, transaction: null }),
  ],
  [
    "after which the gateway failed",
    true,
    () => {
      const { cards } = sandbox.world;
      const { pay: book } = cards;
      cards.pay = (...charge) => {
        // Books first and fails afterwards, so the money has moved although the answer is an
        // error.
        book(...charge);
        throw cardRefusal("PAY_ERR_006", "Gateway error");
      };
    },
  ],
  [
    "without an answer",
    false,
    () => sandbox.faults.add({ service: "graphql", only: "ApplyDebitCardPayment", status: 502 }),
  ],
  [
    "with an error that nobody understands",
    false,
    () => {
      // Fails one lookup only, because balance() uses the same method at the end and needs the
      // real one.
      jest.spyOn(sandbox.world.cards, "byNumber").mockImplementationOnce(() => {
        throw cardRefusal("GATEWAY_TIMEOUT", "Upstream timed out");
      });
    },
  ],
])("a charge %s isn't told to have failed, nor made again", async (_case, isBooked, fail) => {
  fail();
  pay(UNASKED);
  // Kept while the payment is still among the routes, to be put back later with its params.
  const paying = navigationRef.getRootState();
  await screen.findByText("No sabemos si tu pago se realizó");
  await act(tellOpenCharge); // by screens that are made anew
  fireEvent.click(screen.getByText("OK"));
  expect(screen.queryByText("No sabemos si tu pago se realizó")).toBeNull();
  expect(names()).toEqual([CreditPayments]);
  expect(tell).not.toHaveBeenCalled();

  // Counted as well as the balance, since a payment could be started again without being charged.
  const { size } = sandbox.world.cards.payments;
  act(() => navigationRef.resetRoot(paying)); // as the browser's forward button does
  await waitFor(() => expect(names()).toEqual([CreditPayments, CreditPaymentDetail]));
  expect(sandbox.world.cards.payments.size).toBe(size);
  expect(balance()).toBe(isBooked ? 18_000.5 : 18_450.75);
});

test("what becomes of a payment while nobody looks is told once they are back", async () => {
  const look = jest.spyOn(document, "visibilityState", "get");
  const turn = (state: DocumentVisibilityState) => {
    look.mockReturnValue(state);
    // Changing the property tells nobody; listeners learn of it by the event.
    fireEvent(document, new Event("visibilitychange"));
  };
  // That something doesn't happen can't be awaited, so this gives it time to happen.
  const aMoment = () => new Promise((resolve) => setTimeout(resolve, 100));
  pay(ASKED);
  await screen.findByTitle("3rd Party Bank");
  turn("hidden");
  // The no comes first and settles the payment; the yes behind it must not charge.
  await answer('{"message":"PAY_ERR_010"}', YES);
  await aMoment();
  expect(tell).not.toHaveBeenCalled();
  turn("visible");
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
  expect([names(), balance()]).toEqual([[CreditPayments, CreditPaymentDetail], 18_450.75]);
  cleanup();

  turn("hidden");
  pay(UNASKED);
  await waitFor(() => expect(balance()).toBe(18_000.5));
  await aMoment();
  expect(names()).toContain(CreditPaymentWebView);
  // Taken before the screen is visible again, so the receipt must bear the time of the charge and
  // not that of its showing.
  const cameBack = Date.now();
  turn("visible");
  await screen.findByText("Pago a VANTA");
  const receipt = navigationRef.getCurrentRoute()?.params as PaymentReceipt;
  expect(receipt.confirmationTime).toBeLessThan(cameBack);
});

test("who goes back before the charge pays nothing; during it nobody can", async () => {
  // Holds the authentication for 200 ms, which leaves time to go back. It applies once, so the
  // second payment isn't slowed.
  sandbox.faults.add({
    service: "graphql",
    only: "AuthenticatePaymentWithNewDebitCard",
    delay: 200,
    times: 1,
  });
  pay(UNASKED);
  act(() => navigationRef.goBack());
  // The authentication still arrives at the server after the holder has left; what must not follow
  // is the charge.
  await waitFor(() => expect(sandbox.world.cards.payments.size).toBe(1));
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect([names(), balance()]).toEqual([[CreditPayments, CreditPaymentDetail], 18_450.75]);
  cleanup();

  pay(ASKED);
  await answer(YES);
  // The yes has set off the charge, so going back is refused and the screen stays until the
  // receipt.
  act(() => navigationRef.goBack());
  expect(names()).toContain(CreditPaymentWebView);
  await screen.findByText("Pago a VANTA");
});
