/*
 * Runs the card detail screen in a browser-like setting against a sandbox and checks what a
 * shopper ends up with: which route is in front, which toasts were shown and whether blocking is
 * still possible. Each test starts from a fresh sandbox, an empty query cache and a new sign-in,
 * because the cache and the event records are shared by the whole module.
 */
import "../../../scripts/jest/spanish";
import { queryClient } from "@domain/queryClient";
import { records } from "@platform/records";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { act, fireEvent, screen, waitFor } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { navigate } from "../../../scripts/jest/navigate";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { CreditDetailsContainer } from "./CreditDetailsContainer";

const OWNER = "abAna0001";

let sandbox: Sandbox;
let toasts: unknown[];

const press = (id: string) => fireEvent.click(screen.getByTestId(id));
const inFront = () => navigationRef.getCurrentRoute()?.name;

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  // Empties the array in place, so code that already holds it sees it empty too.
  records.events.length = 0;
  toasts = [];
  // Toasts are collected as pairs of type and text instead of being shown.
  jest.spyOn(Toast, "show").mockImplementation(({ type, text1 }) => void toasts.push([type, text1]));
  await signIn(sandbox);
});

async function openCard(id: string) {
  // Resume is registered as well, because a successful removal leads there.
  openScreens({ [Routes.Resume]: null, [Routes.CreditDetails]: CreditDetailsContainer });
  const card = { id, cardStatus: "ACTIVE", cardDescription: "VANTA", maskedCardNumber: id.slice(-4) };
  navigate(Routes.CreditDetails, { card, secondaryCards: [] });
  // Waits until no query is running, so that later presses meet a loaded screen.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
}

async function removeCard() {
  press("credit-card-details-open-more-sheet");
  press("credit-card-details-remove-card-action");
  await screen.findByTestId("credit-card-details-remove-card-yes-button");
  press("credit-card-details-remove-card-yes-button");
  // The second press is deliberate: it stands for an impatient finger, and the first test expects
  // a single unlink all the same.
  press("credit-card-details-remove-card-yes-button");
}

test("a removed card is left, once", async () => {
  await openCard("sc-vanta-4417");
  const unlink = jest.spyOn(sandbox.world.cards, "unlink");
  await removeCard();
  await waitFor(() => expect(inFront()).toBe(Routes.Resume));
  // One route left means that the card's screen is gone, not merely covered.
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
  expect(toasts).toEqual([["success", "La tarjeta ha sido removida de la app"]]);
  expect(unlink).toHaveBeenCalledTimes(1);
});

// Without a status no fault is added, and the sandbox's own answer for that card makes the removal
// fail. With 500 only the removal request breaks. Both must end in the same toast, with the screen
// still in front.
test.each([
  ["the server refuses", "sc-tellaro-6671", undefined],
  ["the server fails", "sc-vanta-4417", 500],
])("a card that stays because %s is told of", async (_, id, status) => {
  await openCard(id);
  if (status) sandbox.faults.add({ service: "graphql", only: "RemoveMarvosaCard", status });
  await removeCard();
  await waitFor(() =>
    expect(toasts).toEqual([["error", "Ha ocurrido un error no esperado. Por favor intenta mas tarde"]]),
  );
  expect(inFront()).toBe(Routes.CreditDetails);
});

test("a card that was blocked meanwhile can't be blocked again", async () => {
  await openCard("sc-vanta-4417");
  const card = sandbox.world.cards.get("sc-vanta-4417", OWNER);
  // Changed behind the screen's back: only the refetch below can bring the new status to it.
  if (card) card.status = "BLOCKED";
  await act(() => queryClient.refetchQueries({ queryKey: ["credit"] }));
  const [block] = screen.getAllByRole("button", { name: "Bloquea tu Tarjeta", hidden: true });
  await waitFor(() => expect(block).toHaveProperty("disabled", true));
});
