/*
 * Takes debit card payments through the GraphQL client from authentication to charge.
 * Authenticating a card gives a token and, unless the challenge is skipped, the HTML of a bank
 * page. Posting to the address inside that HTML records the holder's answer, and the token then
 * goes into the payment. Errors are compared by the code nested in the refusal, while a payment
 * that merely fails comes back as a FAILED status.
 */
import { startClient } from "./testClient.ts";

const NEW =
  "mutation($input: AuthenticatePaymentWithNewDebitCardInput!) { authenticatePaymentWithNewDebitCard(input: $input) { status token html skip3ds } }";
const SAVED =
  "mutation($input: AuthenticatePaymentWithExistingDebitCardInput!) { authenticatePaymentWithExistingDebitCard(input: $input) { token html } }";
const APPLY =
  "mutation($input: ApplyDebitCardPaymentInput!) { applyDebitCardPayment(input: $input) { status transaction } }";
const DEBIT_CARDS = "{ getDebitCards { cards { maskedCardNumber token } } }";

const code = (name: string) => ({ refused: { response: { body: { code: name } } } });
const screen = { screenWidth: 358, screenHeight: 358 };
const authentication = { paymentAmount: "450.5", correlationId: "payment-1", ...screen };
const typed = {
  cardNumber: "4152310000112233",
  expirationMonth: "12",
  expirationYear: "40",
  storeCard: false,
};
/**
 * The payment carries no amount: the sum taken is the one given when the token was made. Its
 * correlationId has to equal the one used for authentication.
 */
const payment = (token: string) => ({
  authenticatedPaymentToken: token,
  cardAcceptor: "Mobile APP",
  correlationId: "payment-1",
  currency: "MXN",
  expirationMonth: "12",
  expirationYear: "40",
  marvosaCardNumber: "6048310052764417",
  securityCode: "123",
});
/**
 * Captures the path without its origin and with its closing slash, so that a verdict can be
 * appended directly. Without a match it gives an empty string.
 */
const addressIn = (html: string) =>
  /http:\/\/sandbox\.test(\/bank\/challenges\/[\w-]+\/)/.exec(html)?.[1] ?? "";

test("a card is paid once, and only after its bank has heard the holder's yes", async () => {
  const client = startClient("ana");
  const { ask, request, world } = client;
  const balance = () => world.cards.byNumber("6048310052764417")?.balance;
  const { token, html } = await ask(NEW, { ...authentication, ...typed });

  // The token already exists here, but the bank has no answer yet, so paying is refused with a
  // code of its own.
  expect(await ask(APPLY, payment(token))).toMatchObject(code("PAY_ERR_004"));
  await request(`${addressIn(html)}approved`, { method: "POST" });
  client.signIn("bruno");
  expect(await ask(APPLY, payment(token))).toMatchObject(code("PAY_ERR_008"));
  client.signIn("ana");
  // Another customer and another correlationId get the same code as a spent token. Neither attempt
  // may use the token up, because the payment below still needs it.
  expect(await ask(APPLY, { ...payment(token), correlationId: "x" })).toMatchObject(code("PAY_ERR_008"));
  expect(balance()).toBe(18_450.75);

  expect(await ask(APPLY, payment(token))).toMatchObject({
    status: "SUCCESS",
    transaction: expect.any(String),
  });
  // 18,450.75 less the authenticated 450.50 leaves 18,000.25; the repeat below must leave that
  // unchanged.
  expect(balance()).toBe(18_000.25);
  expect(await ask(APPLY, payment(token))).toMatchObject(code("PAY_ERR_008"));
  expect(balance()).toBe(18_000.25);
});

test("a declined challenge cannot be approved afterwards", async () => {
  const { ask, request } = startClient("ana");
  const { token, html } = await ask(NEW, { ...authentication, ...typed });
  await request(`${addressIn(html)}declined`, { method: "POST" });
  // The first verdict closes the challenge, so its address is gone for the second one.
  expect((await request(`${addressIn(html)}approved`, { method: "POST" })).status).toBe(404);
  expect(await ask(APPLY, payment(token))).toMatchObject(code("PAY_ERR_010"));
});

test("the end of a typed number chooses the answer", async () => {
  const { ask } = startClient("ana");
  const authenticate = (cardNumber: string) => ask(NEW, { ...authentication, ...typed, cardNumber });
  expect(await authenticate("4152310000112003")).toMatchObject(code("PAY_ERR_003"));
  expect(await authenticate("4152310000112999")).toMatchObject({ status: "FAILED", token: null });

  // The ending 500 skips the challenge: there is no HTML to answer, and the token can be paid with
  // at once.
  const { token, skip3ds, html } = await authenticate("4152310000112500");
  expect({ skip3ds, html }).toEqual({ skip3ds: true, html: null });
  // All three attempts share one token, so a refused or failed payment must leave it usable for
  // the next.
  const pay = (marvosaCardNumber: string) => ask(APPLY, { ...payment(token), marvosaCardNumber });
  expect(await pay("6048110000000006")).toMatchObject(code("PAY_ERR_006"));
  expect(await pay("6048110000000999")).toEqual({ status: "FAILED", transaction: null });
  expect(await pay("6048110000000123")).toMatchObject({ status: "SUCCESS" });
});

test("a debit card is kept on request, once, and can be paid with until it is removed", async () => {
  const { ask } = startClient("carla");
  const keep = { ...authentication, ...typed, storeCard: true };
  await ask(NEW, keep);
  // The second request repeats the first to show that storing the same number again adds no second
  // entry.
  await ask(NEW, keep);
  const { cards } = await ask(DEBIT_CARDS);
  expect(cards).toEqual([{ maskedCardNumber: "************2233", token: expect.any(String) }]);

  const cardToken = cards[0].token;
  expect(await ask(SAVED, { cardToken, ...authentication })).toHaveProperty("token");
  await ask("mutation($input: RemoveDebitCardInput!) { removeDebitCard(input: $input) { status } }", {
    cardToken,
  });
  expect(await ask(SAVED, { cardToken, ...authentication })).toMatchObject(code("PAY_ERR_007"));
});
