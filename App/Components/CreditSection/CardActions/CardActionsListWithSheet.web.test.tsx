/*
 * Tests the row of actions together with its sheet: which tiles appear, and when a press is
 * reported. Closed sheets stay in the document, so the helpers look just at tiles outside an inert
 * part.
 */
import { PhoneScreen } from "../../../../scripts/jest/PhoneScreen";
import "../../../../scripts/jest/spanish";
import { AllCardActions, type CardAction, CardActions } from "@domain/credit/CardActions";
import { fireEvent, render, screen, waitFor, within } from "@testing-library/react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { CardActionsListWithSheet } from "./CardActionsListWithSheet";

const { Transactions, CreditStatement, GoToPayments, GoToPoints, More, BlockCard } = CardActions;

function renderActions(actions: CardAction[]) {
  const onActionPress = jest.fn<void, [CardAction]>();
  render(
    <GestureHandlerRootView>
      <PhoneScreen>
        <CardActionsListWithSheet actions={actions} onActionPress={onActionPress} />
      </PhoneScreen>
    </GestureHandlerRootView>,
  );
  return { onActionPress };
}

/** The tiles that can be reached: a closed sheet's are there too. */
const tiles = () => screen.getAllByRole("button").filter((tile) => !tile.closest("[inert]"));
const names = () => tiles().map((tile) => tile.textContent);
/**
 * Matches the whole text of a tile. Without a match, fireEvent gets undefined and throws, which
 * fails the test.
 */
const press = (name: string) =>
  fireEvent.click(tiles().find((tile) => tile.textContent === name) as HTMLElement);

// Five actions go in, but "more" is dropped before counting. The four that are left fill the row
// exactly.
test("four actions fit into the row; 'more' isn't one of them", () => {
  renderActions([Transactions, More, CreditStatement, GoToPayments, GoToPoints]);
  expect(names()).toEqual([
    "Consulta de movimientos",
    "Estados de cuenta",
    "Paga tu Tarjeta",
    "Puntos Marvosa",
  ]);
});

test("where there are more, a sheet has all of them; it closes before the chosen one is reported", async () => {
  // These are copies, so the checks below compare ids and not objects.
  const actions = AllCardActions.map((action) => ({ ...action, disabled: action.id === BlockCard.id }));
  const { onActionPress } = renderActions(actions);
  expect(names()).toEqual(["Consulta de movimientos", "Estados de cuenta", "Paga tu Tarjeta", "Más"]);
  press("Paga tu Tarjeta");
  // A press in the row is reported at once, without the delay that the sheet has.
  expect(onActionPress.mock.lastCall?.[0].id).toBe(GoToPayments.id);

  press("Más");
  const sheet = within(await screen.findByRole("dialog", { name: "Opciones de tu tarjeta" }));
  expect(sheet.queryByRole("button", { name: "Más" })).toBeNull();
  fireEvent.click(sheet.getByRole("button", { name: "Bloquea tu Tarjeta" }));
  // The blocked action is disabled: its press neither closes the sheet nor reports.
  expect(screen.queryByRole("dialog")).not.toBeNull();

  fireEvent.click(sheet.getByRole("button", { name: "Puntos Marvosa" }));
  await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
  // Still the one call from the row: the dialog has to be gone before the second report arrives.
  expect(onActionPress).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(onActionPress).toHaveBeenCalledTimes(2));
  expect(onActionPress.mock.lastCall?.[0].id).toBe(GoToPoints.id);
});
