/**
 * Checks the fixture client against accounts read from an environment variable and a bag held in
 * memory. Before each test the module registry is reset and the variable set, so `load` evaluates
 * the module with that setting. Answers come after a delay, which `later` passes with fake timers.
 */
const account = { email: "dev@marvosa.test", password: "123", token: "t", name: "Dev" };

beforeEach(() => {
  jest.resetModules();
  jest.useFakeTimers();
  process.env.EXPO_PUBLIC_FIXTURE_ACCOUNTS = JSON.stringify([account]);
});

afterEach(() => jest.useRealTimers());

/** What comes after the wait. */
async function later<Result>(result: Promise<Result>) {
  // The promise is already pending here, and running the timers lets its delay pass without real
  // waiting.
  await jest.runAllTimersAsync();
  return result;
}

const load = () => (require("./fixtureApi") as typeof import("./fixtureApi")).fixtureApi;

test("only the accounts of the settings sign in", async () => {
  const { login } = load().authentication;
  expect(await later(login(account.email, "wrong"))).toEqual({ ok: false });
  expect(await later(login(account.email, account.password))).toMatchObject({
    ok: true,
    data: { name: "Dev" },
  });
});

test("the client works on the bag in memory", async () => {
  const client = load().create();
  const { data } = await later(client.getBag({}));
  const { items } = data as { items: { id: string }[] };
  const changed = await later(client.patchBagItem({ itemId: items[0]?.id, quantity: 3 }));
  expect(changed.data).toMatchObject({ totalItems: 4, estimatedTotal: 43.23 });
  // The first answer still shows 2 items after the patch has raised the total to 4: a change must
  // not reach into an answer already given.
  expect(data).toMatchObject({ totalItems: 2 });
  expect((await later(client.delBagItem({ itemId: "unknown" }))).ok).toBe(true);
});
