/*
 * Tests how far back the movements of a card are fetched, against a sandbox whose card gets
 * transactions of chosen ages. A screen that draws nothing hands the hook's latest result to the
 * tests through a shared variable, so what they read after an awaited act comes from the newest
 * draw. The query cache is emptied before signing in, so that no answer of an earlier test is
 * found there.
 */
import { queryClient } from "@domain/queryClient";
import { act, waitFor } from "@testing-library/react";
import { subMonths } from "date-fns";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { useMovements } from "./useMovements";

const cardToken = "sc-vanta-4417";

let sandbox: Sandbox;
let movements: ReturnType<typeof useMovements>;

function Screen() {
  movements = useMovements({ cardToken });
  return null;
}

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await signIn(sandbox);
});

/** Shows the movements of a card that was used so many months ago. */
async function openMovements(monthsAgo: number[]) {
  const card = sandbox.world.cards.get(cardToken, "abAna0001");
  const [sample] = card?.transactions ?? [];
  if (!card || !sample) throw new Error("The sandbox has no such card");
  // The age in months doubles as the reference, which the expectations read back as the id.
  card.transactions = monthsAgo.map((months) => ({
    ...sample,
    reference: String(months),
    date: subMonths(new Date(), months).toISOString(),
  }));
  openScreens({ CardMovements: Screen });
  await waitFor(() => expect(movements.isLoading).toBe(false));
}

const ids = () => movements.movements.map(({ id }) => Number(id));
const reachEnd = () => act(() => movements.fetchNextPage());

test.each([
  ["go on while each two years have some", [1, 30, 60, 100], [1, 30, 60]],
  ["end with two years that have none", [1, 60], [1]],
  ["aren't looked for when the last two years have none", [30], []],
])("older movements %s", async (_, monthsAgo, expected) => {
  await openMovements(monthsAgo);
  // One further page for each movement is enough to come to the end. With [1, 30, 60, 100] the
  // stretch from 72 to 96 months is empty, so 100 is never reached.
  for (const _page of monthsAgo) await reachEnd();
  expect(ids()).toEqual(expected);
  // Counted at the end of the list, so that one more call proves to send nothing, not just to add
  // nothing.
  const asked = sandbox.faults.requests("graphql").length;
  await reachEnd();
  expect(sandbox.faults.requests("graphql")).toHaveLength(asked);
});

test("a refresh brings what is new, and the end of the list doesn't break it off", async () => {
  await openMovements([1, 30]);
  const card = sandbox.world.cards.get(cardToken, "abAna0001");
  const [latest] = card?.transactions ?? [];
  if (latest) card?.transactions.unshift({ ...latest, reference: "0", date: new Date().toISOString() });
  // The refresh isn't awaited here, so the next page may be asked for while it still runs.
  await act(async () => void movements.refetch());
  await reachEnd();
  expect(ids()).toEqual([0, 1, 30]);
});
