/*
 * Opens the movements screen on a sandbox and makes its query fail once, to prove that a failure
 * isn't shown as an empty list and that a retry recovers.
 */
import "../../../scripts/jest/spanish";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { queryClient } from "@domain/queryClient";
import { Routes } from "@routes/RootNavigation";
import { fireEvent, screen } from "@testing-library/react";
import { subMonths } from "date-fns";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { CardMovements } from "./CardMovements";

/**
 * The cast allows a card with just the two fields that the screen reads.
 */
const card = { id: "sc-vanta-4417", maskedCardNumber: "4417" } as MarvosaCard;
const EMPTY = "Aún no hay movimientos";

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await signIn(sandbox);
});

/** Opens the movements of a card that was used so many months ago, each time in a store of that name. */
function openMovements(monthsAgo: number[]) {
  const sample = sandbox.world.cards.get(card.id, "abAna0001");
  const [movement] = sample?.transactions ?? [];
  if (!sample || !movement) throw new Error("The sandbox has no such card");
  // The copies keep the other fields of a real sandbox movement. `[1]` gives one from a month ago
  // with the store "hace 1", which the screen shows as "Marvosa hace 1".
  sample.transactions = monthsAgo.map((months) => ({
    ...movement,
    type: "DEBIT",
    reference: String(months),
    store: `hace ${months}`,
    date: subMonths(new Date(), months).toISOString(),
  }));
  openScreens({ [Routes.CardMovements]: CardMovements }, { params: { card } });
}

test("movements that can't be had aren't none", async () => {
  // The fault must be in place before the screen opens and sends its query.
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCardTransactions", status: 500 });
  openMovements([1]);
  const retry = await screen.findByRole("button", { name: "Reintentar" });
  // This follows the wait for the retry button, because during loading the text would be absent
  // anyway.
  expect(screen.queryByText(EMPTY)).toBeNull();
  sandbox.faults.clear();
  fireEvent.click(retry);
  await screen.findByText("Marvosa hace 1");
});
