/*
 * Checks the queue of native alerts with `Alert.alert` replaced by a recorder. The test plays the
 * system: it presses buttons, takes an alert's window away and moves the app to the background and
 * back.
 */
import { Alert, AppState } from "react-native";

const show = jest.spyOn(Alert, "alert").mockImplementation(() => {});
const listen = jest.spyOn(AppState, "addEventListener");
/**
 * Required after the spies, since the module adds its listener for the app's state while it loads;
 * an import would be hoisted above them.
 */
const { alert } = require("./alert") as typeof import("./alert");

const shown = () => show.mock.calls.map(([title]) => title);
const press = (text: string) => {
  const [, , buttons = []] = show.mock.lastCall ?? [];
  buttons.find((button) => button.text === text)?.onPress?.();
};
function be(state: "active" | "background") {
  // Set before the listeners are called: the queue reads the current state, not the argument.
  AppState.currentState = state;
  for (const [, listener] of listen.mock.calls) listener(state);
}

test("no alert is lost: neither to the next one nor to the background", () => {
  const answer = jest.fn();
  be("background");
  alert("¿Seguro?", "", [{ text: "No" }, { text: "Sí", onPress: answer }]);
  alert("Listo");
  expect(shown()).toEqual([]);

  be("active");
  expect(shown()).toEqual(["¿Seguro?"]);
  show.mock.lastCall?.[3]?.onDismiss?.(); // its window was taken away
  expect(shown()).toEqual(["¿Seguro?", "¿Seguro?"]);

  press("Sí");
  expect(answer).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual(["¿Seguro?", "¿Seguro?", "Listo"]);
  // Frees the place for the next alert; as "Listo" came without buttons, it was given an "OK".
  press("OK");
  alert("Otra vez");
  expect(shown().at(-1)).toBe("Otra vez");
});
