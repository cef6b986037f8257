/*
 * Checks which cards the screen lists for a given choice, and that a failed load can be tried
 * again. Each test signs in to a fresh sandbox, and rows are told apart by the last four
 * characters of their label.
 */
import "../../../scripts/jest/spanish";
import { queryClient } from "@domain/queryClient";
import { clearStoredData } from "@domain/session";
import { Routes } from "@routes/RootNavigation";
import { fireEvent, screen, waitFor } from "@testing-library/react";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { SecondaryCardsContainer } from "./SecondaryCardsContainer";

let sandbox: Sandbox;

/**
 * `queryAllByRole` gives an empty array when there are no rows, which the empty case relies on;
 * `getAllByRole` would throw.
 */
const rows = () => screen.queryAllByRole("group").map((row) => row.getAttribute("aria-label")?.slice(-4));

async function openScreen(id?: string) {
  await signIn(sandbox);
  openScreens(
    { [Routes.SecondaryCards]: SecondaryCardsContainer },
    { params: id ? { card: { id } } : undefined },
  );
}

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
});
afterAll(() => queryClient.clear());

test.each([
  ["the chosen card", "sc-vanta-4417", ["4417", "4425", "4433"]],
  ["a card without secondary ones", "sc-orbel-2806", ["2806"]],
  ["a card that is a secondary one", "sc-vanta-4425", []],
  [
    "every card with secondary ones, then those on another's account",
    undefined,
    ["4417", "4425", "4433", "7248"],
  ],
])("%s is listed", async (_, id, digits) => {
  await openScreen(id);
  const isEmpty = () => Boolean(screen.queryByText("No hay tarjetas adicionales"));
  // Rows and notice are compared together: while the list is loading there are no rows either, and
  // only the notice tells that apart from a list that is really empty.
  await waitFor(() => expect([rows(), isEmpty()]).toEqual([digits, digits.length === 0]));
});

test("a list that didn't come can be asked for again", async () => {
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCards", status: 503, times: 1 });
  await openScreen("sc-vanta-4417");
  await screen.findByText("No pudimos mostrar tus tarjetas");
  fireEvent.click(screen.getByRole("button", { name: "Reintentar" }));
  // The chosen card and its two secondary ones.
  await waitFor(() => expect(rows()).toHaveLength(3));
});
