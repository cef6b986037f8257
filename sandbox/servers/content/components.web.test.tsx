/*
 * Runs component code as delivered, renders it with React and checks what a user sees and presses.
 * Each test gets its code from the server's functions, turns it into a component with the
 * evaluator below, and passes in the callbacks that the app would own.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import * as React from "react";
import * as Native from "react-native";
import { createWorld } from "../../world.ts";
import { remoteComponent, shortcutsCode } from "./components.ts";

type Exports = { default?: React.ComponentType<Record<string, unknown>> };

/** As the app runs delivered code. */
function evaluate(code = "") {
  const exports: Exports = {};
  const modules: Record<string, unknown> = { exports, react: React, "react-native": Native };
  // Modules are handed over in the order of the names. A name outside the table arrives as
  // undefined, so code that needs the app's own modules can't run here.
  const define = (names: string[], factory: (...found: unknown[]) => void) =>
    factory(...names.map((name) => modules[name]));
  new Function("define", code)(define);
  // A place answered with empty code also ends here, since nothing sets the default export.
  if (!exports.default) throw new Error("The code exports no component.");
  return exports.default;
}

const world = createWorld("http://localhost:4780");

test("the content slot can be closed", () => {
  const Slot = evaluate(remoteComponent(world, "Components/Home/BottomContentSlot")?.code);
  const onClose = jest.fn();
  render(<Slot onClose={onClose} />);
  fireEvent.click(screen.getByRole("button", { name: "Cerrar aviso" }));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test("a help page shows its topic and its steps", () => {
  const Help = evaluate(remoteComponent(world, "Components/Help/LostCard")?.code);
  render(<Help />);
  expect(screen.getByRole("heading", { name: "Perdí mi tarjeta o me la robaron" })).toBeTruthy();
  expect(screen.getByText("Abre la tarjeta y toca Más opciones.")).toBeTruthy();
});

test("a shortcut hands its link to the list of banners", () => {
  const url = "com.qzv.plenora://plp/hombre/Hombre";
  const Shortcuts = evaluate(shortcutsCode([{ name: "Hombre", image: "", url }]));
  const onPress = jest.fn();
  render(<Shortcuts onPress={onPress} />);
  fireEvent.click(screen.getByRole("link", { name: "Hombre" }));
  expect(onPress).toHaveBeenCalledWith({ url });
});
