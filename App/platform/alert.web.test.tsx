/*
 * Asks through `alert` with a mounted `AlertHost` and answers by clicks and the Escape key, to
 * check the order of the queue and which answer the key stands for.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { AlertHost, alert } from "./alert.web";

/**
 * The queue lives outside React: `act` has the host rendered before the test looks.
 */
const ask = (...input: Parameters<typeof alert>) => act(() => alert(...input));

/** jsdom plays no animation: the dialog takes keys once it has faded in. */
const appear = () => {
  for (const element of document.querySelectorAll("div")) fireEvent.animationEnd(element);
};

test("alerts are asked one after the other, and a button does what it says once", () => {
  render(<AlertHost />);
  const remove = jest.fn();
  ask("¿Eliminar?", "No se puede deshacer.", [{ text: "No" }, { text: "Eliminar", onPress: remove }]);
  ask("Listo");

  expect(screen.queryByText("Listo")).toBeNull();
  fireEvent.click(screen.getByRole("button", { name: "Eliminar" }));

  expect(remove).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("¿Eliminar?")).toBeNull();
  // Also empties the queue, which belongs to the module and would carry its questions into the
  // next test.
  fireEvent.click(screen.getByRole("button", { name: "OK" }));
  expect(screen.queryByText("Listo")).toBeNull();
});

/**
 * `as const` keeps the style the literal "cancel"; as a plain string it wouldn't fit a button's
 * type.
 */
const cancel = { text: "Cancelar", style: "cancel" } as const;

// After the name come the buttons, `cancelable` and the expected answer, undefined when the key
// changes nothing. The last case has a cancel button too, yet expects "dismissed": where
// dismissing is allowed, it goes before the button.
test.each([
  ["presses the cancel button", [cancel, { text: "Sí" }], false, "Cancelar"],
  ["presses the only button", [{ text: "Entendido" }], false, "Entendido"],
  ["doesn't answer for the user", [{ text: "Una" }, { text: "Otra" }], false, undefined],
  ["dismisses what may be dismissed", [cancel, { text: "Sí" }], true, "dismissed"],
])("the Escape key %s", (_rule, buttons, cancelable, expected) => {
  render(<AlertHost />);
  const answers: (string | undefined)[] = [];
  const answering = buttons.map((button) => ({ ...button, onPress: () => answers.push(button.text) }));
  // `onDismiss` is given in all cases, so the first three also show that it isn't called unless
  // `cancelable` is set.
  ask("¿Seguro?", undefined, answering, { cancelable, onDismiss: () => answers.push("dismissed") });
  appear();

  fireEvent.keyUp(document, { key: "Escape" });

  expect(answers).toEqual(expected ? [expected] : []);
  expect(!screen.queryByText("¿Seguro?")).toBe(!!expected);
  // The question that Escape left open is answered by hand, or it would stand in front of the next
  // case's.
  if (!expected) fireEvent.click(screen.getByText("Una"));
});
