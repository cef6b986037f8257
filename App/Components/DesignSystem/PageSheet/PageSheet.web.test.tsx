/*
 * Opens real sheets in a browser-like page, one nested in the other, and checks who can be
 * reached, where the focus goes and when `onClose` is called. Opening and closing take time, so
 * the tests wait for their results.
 */
import { PhoneScreen } from "../../../../scripts/jest/PhoneScreen";
import "@locales/i18n";
import { fireEvent, render, screen, waitFor, within } from "@testing-library/react";
import { createRef } from "react";
import { Pressable, Text } from "react-native";
import PageSheet, { type PageSheetHandle } from "./PageSheet";

/**
 * Renders both sheets and opens the outer one; `props` go to that one only.
 */
function renderSheet(props: { closeOnOverlayTap?: boolean } = {}) {
  const outer = createRef<PageSheetHandle>();
  const inner = createRef<PageSheetHandle>();
  const onClose = jest.fn();
  render(
    <PhoneScreen>
      <Pressable role="button" onPress={() => outer.current?.open()}>
        <Text>Abrir</Text>
      </Pressable>
      <PageSheet ref={outer} aria-label="Tallas" onClose={onClose} {...props}>
        <Pressable role="button" onPress={() => inner.current?.open()}>
          <Text>Ayuda</Text>
        </Pressable>
        <PageSheet ref={inner} aria-label="Guía">
          <Text>Mide tu cintura</Text>
        </PageSheet>
      </PageSheet>
    </PhoneScreen>,
  );
  const opener = screen.getByRole("button", { name: "Abrir" });
  // A fired click doesn't move the focus as a real one does, so it is set by hand. It is the place
  // the focus must return to.
  opener.focus();
  fireEvent.click(opener);
  return { opener, onClose, sheet: () => screen.findByRole("dialog", { name: "Tallas" }) };
}

/**
 * Inertness is inherited, so an ancestor with `inert` counts as well.
 */
const isReachable = (element: HTMLElement) => !element.closest("[inert]");
/**
 * Sent to the body, not to a sheet: the code under test has to find the one on top.
 */
const pressEscape = () => fireEvent.keyUp(document.body, { key: "Escape" });

test("only the sheet on top can be reached; Escape closes one after the other and gives the focus back", async () => {
  const { opener, onClose, sheet } = renderSheet();
  const outer = await sheet();
  await waitFor(() => expect(outer.contains(document.activeElement)).toBe(true));
  expect(isReachable(opener)).toBe(false);

  const help = within(outer).getByRole("button", { name: "Ayuda" });
  help.focus();
  fireEvent.click(help);
  const inner = await screen.findByRole("dialog", { name: "Guía" });
  expect([isReachable(inner), isReachable(outer)]).toEqual([true, false]);

  pressEscape();
  await waitFor(() => expect(document.activeElement).toBe(help));
  // The first Escape closed the inner sheet alone.
  expect(onClose).not.toHaveBeenCalled();

  pressEscape();
  await waitFor(() => expect(document.activeElement).toBe(opener));
  expect(isReachable(opener)).toBe(true);
  expect(onClose).toHaveBeenCalledTimes(1);
  // The content may outlast `onClose`, so its removal is waited for separately.
  await waitFor(() => expect(screen.queryByText("Ayuda")).toBeNull());
});

test("a tap beside the sheet closes it", async () => {
  const free = renderSheet();
  fireEvent.click(within(await free.sheet()).getByRole("button", { name: "Cerrar" }));
  await waitFor(() => expect(free.onClose).toHaveBeenCalledTimes(1));
});

test("a sheet that must be answered has no way out beside it", async () => {
  const { sheet } = renderSheet({ closeOnOverlayTap: false });
  // The sheet is awaited first; otherwise the button could be missing just because nothing is open
  // yet.
  expect(within(await sheet()).queryByRole("button", { name: "Cerrar" })).toBeNull();
});
