/*
 * Exercises the card operations of the GraphQL sandbox end to end: switching, ownership, enrolment
 * with a one-time code, and movements by window. Each test starts a client with its own sandbox,
 * so a card blocked or removed in one test can't disturb another. Requests go through `ask`, which
 * hands back either the root field's value or the first error's extensions under `refused`. Some
 * checks also read or change `world` directly, to compare the stored state with what the API says.
 */
import { format, subMonths } from "date-fns";
import { startClient } from "./testClient.ts";

const CARDS = "{ getMarvosaCards { cards { id cardNumber cardStatus totalBalance } } }";
const TOGGLE = "mutation($input: ToggleCardInput!) { toggleCard(input: $input) { status } }";
const START =
  "mutation($input: StartAddMarvosaCardInput!) { startAddMarvosaCard(input: $input) { status otpId phone } }";
const COMPLETE =
  "mutation($input: CompleteAddMarvosaCardInput!) { completeAddMarvosaCard(input: $input) { status card { cardNumber } } }";
const REMOVE = "mutation($input: RemoveMarvosaCardInput!) { removeMarvosaCard(input: $input) { status } }";
const MOVEMENTS =
  "query($input: GetMarvosaCardTransactionsInput!) { getMarvosaCardTransactions(input: $input) { startDate transactions { reference date } } }";

const vanta = "sc-vanta-4417";
/**
 * The shape `ask` returns for an enrolment error. It is meant for toMatchObject, so further
 * extension fields don't matter.
 */
const code = (name: string) => ({ refused: { response: { body: { code: name } } } });

test("a card is turned off and on, and stays blocked once it is reported lost", async () => {
  const { ask } = startClient("ana");
  const status = async () =>
    (await ask(CARDS)).cards.find((card: { id: string }) => card.id === vanta).cardStatus;
  // Without a blockCode the value is undefined, and JSON.stringify drops the key, so the server
  // sees no such field rather than null.
  const toggle = (action: string, blockCode?: string) => ask(TOGGLE, { cardToken: vanta, action, blockCode });

  await toggle("BLOCK");
  expect(await status()).toBe("FROZEN");
  await toggle("UNBLOCK");
  expect(await status()).toBe("ACTIVE");
  await toggle("BLOCK", "LOST_STOLEN");
  expect(await status()).toBe("BLOCKED");
  // Here the service's code sits one level deeper, under `originalError.extensions`, so the inner
  // part of `code` is taken out and nested again.
  expect(await toggle("UNBLOCK")).toMatchObject({
    refused: { originalError: { extensions: code("CARD_ERR_002").refused } },
  });
  expect(await status()).toBe("BLOCKED");
});

test("nobody switches, reads or removes somebody else's card", async () => {
  const { ask, world } = startClient("bruno");
  expect(await ask(TOGGLE, { cardToken: vanta, action: "BLOCK" })).toHaveProperty("refused");
  expect(await ask(REMOVE, { cardToken: vanta })).toHaveProperty("refused");
  const window = { startDate: "2020-01-01 00:00:0", endDate: "2040-01-01 00:00:0" };
  expect(await ask(MOVEMENTS, { cardToken: vanta, ...window })).toHaveProperty("refused");
  // Looking the card up under Ana's id shows that the refused calls neither froze nor removed it.
  expect(world.cards.get(vanta, "abAna0001")?.status).toBe("ACTIVE");
});

const good = { cardNumber: "6048110077001234", cardExpiration: "1240", cardCvv: "123" };

// Each row overrides one field of `good`, so the code points to that field. Expiration is month
// then year: "1340" has month 13 and "0120" is long past, and both give the same code.
test.each([
  [{ cardNumber: "123" }, "ENR_ERR_001"],
  [{ cardNumber: "6048110077001002" }, "ENR_ERR_002"],
  [{ cardCvv: "1" }, "ENR_ERR_003"],
  [{ cardExpiration: "1340" }, "ENR_ERR_004"],
  [{ cardExpiration: "0120" }, "ENR_ERR_004"],
  [{ cardNumber: "6048310052764417" }, "ENR_ERR_005"],
])("a new card with %j is refused with %s", async (wrong, name) => {
  expect(await startClient("carla").ask(START, { ...good, ...wrong })).toMatchObject(code(name));
});

test("a card is added with the one-time code, and comes back with its history after it was removed", async () => {
  const client = startClient("carla");
  const { ask, world } = client;
  const { otpId } = await ask(START, good);
  // None of these failed attempts may use up the otpId, because the same one must still succeed
  // below. Two wrong codes come back as errors, while "999999" is a normal answer with status
  // FAILED.
  expect(await ask(COMPLETE, { otpId, otpCode: "111111" })).toMatchObject(code("ENR_ERR_007"));
  expect(await ask(COMPLETE, { otpId, otpCode: "000000" })).toMatchObject(code("ENR_ERR_012"));
  expect(await ask(COMPLETE, { otpId, otpCode: "999999" })).toEqual({ status: "FAILED", card: null });
  // Only the token changes; the sandbox and its pending otpId stay, so Bruno is refused even with
  // the right code.
  client.signIn("bruno");
  expect(await ask(COMPLETE, { otpId, otpCode: "123456" })).toMatchObject(code("ENR_ERR_013"));
  client.signIn("carla");
  expect(await ask(COMPLETE, { otpId, otpCode: "123456" })).toMatchObject({
    status: "SUCCESS",
    card: { cardNumber: good.cardNumber },
  });

  const [card] = (await ask(CARDS)).cards;
  // Cutting the history to three movements marks it, so that a restored card can be told from one
  // with a new history.
  world.cards.get(card.id, "abCarla0003")?.transactions.splice(3);
  await ask(REMOVE, { cardToken: card.id });
  expect((await ask(CARDS)).cards).toEqual([]);
  const again = await ask(START, good);
  await ask(COMPLETE, { otpId: again.otpId, otpCode: "123456" });
  // An array in toMatchObject must match in length too, so this also proves that no second card
  // was made.
  expect(world.cards.of("abCarla0003")).toMatchObject([{ id: card.id, transactions: { length: 3 } }]);
});

test("movements come by window, newest first, and a movement of this minute is in the newest one", async () => {
  const { ask, world } = startClient("ana");
  const card = world.cards.get(vanta, "abAna0001");
  if (!card) throw new Error("Ana has lost her card");
  const { reference } = world.cards.pay(card, 100);
  // The phone is some zones to the west of the server.
  const now = new Date(Date.now() - 7 * 3_600_000);
  // Bounds are counted in months before the phone's clock, so `window(24, 0)` ends seven hours
  // before the payment just made, which must still be listed.
  const window = (from: number, to: number) => ({
    cardToken: vanta,
    startDate: format(subMonths(now, from), "yyyy-MM-dd HH:mm:s"),
    endDate: format(subMonths(now, to), "yyyy-MM-dd HH:mm:s"),
  });

  const newest = await ask(MOVEMENTS, { ...window(24, 0), limit: 10 });
  expect(newest.startDate).toBe(window(24, 0).startDate);
  expect(newest.transactions[0].reference).toBe(reference);
  const dates = newest.transactions.map(({ date }: { date: string }) => date);
  expect(dates).toHaveLength(10);
  // Sort and reverse work in place, so without the copy the list would be compared with itself.
  expect(dates).toEqual([...dates].sort().reverse());
  expect((await ask(MOVEMENTS, window(48, 24))).transactions).toEqual([]);
});
