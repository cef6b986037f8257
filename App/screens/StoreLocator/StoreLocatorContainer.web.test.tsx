/*
 * Runs the store locator against a sandbox that can be told to fail, to delay or to spoil its
 * answers. Each test first says with device what the phone knows of its position, then opens the
 * list and compares the names on top of it. Before each test the query cache is emptied, so that
 * stores from one test don't turn up in the next.
 */
import "../../../scripts/jest/spanish";
import { queryClient } from "@domain/queryClient";
import { Routes } from "@routes/RootNavigation";
import { fireEvent, screen, waitFor, within } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { leftOut } from "../../../scripts/jest/leftOut";
import { navigate } from "../../../scripts/jest/navigate";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { StoreLocatorContainer } from "./StoreLocatorContainer";

/**
 * Draws nothing, but lets a test see that a failure was told.
 */
const shown = jest.spyOn(Toast, "show").mockImplementation();

let sandbox: Sandbox;

type Tell = (position: object) => void;
const monterrey = { coords: { latitude: 25.6744, longitude: -100.3439 }, timestamp: 0 };

/** A device whose position is known, unknown to the app, or known when the test says so. */
function device(position: object | undefined, readings: Tell[] = []) {
  // An array is truthy too, so device(readings, readings) counts as granted; undefined is denied.
  const permissions = {
    query: async () => Object.assign(new EventTarget(), { state: position ? "granted" : "denied" }),
  };
  // When both arguments are the same array, the callbacks are collected in it for the test to call
  // later. Otherwise the position is told at once.
  const geolocation = {
    getCurrentPosition: (tell: Tell) => (position === readings ? readings.push(tell) : tell(position ?? {})),
  };
  // Nothing puts these back after a test, so each test calls device for itself before the screen
  // opens.
  Object.assign(navigator, { permissions, geolocation });
}

async function openLocator() {
  openScreens({ [Routes.StoreLocator]: StoreLocatorContainer });
  fireEvent.click(await screen.findByRole("tab", { name: "Lista" }));
}

const field = () => screen.getByRole("searchbox");
const type = (value: string) => fireEvent.change(field(), { target: { value } });
const press = async (name: string) => fireEvent.click(await screen.findByRole("button", { name }));
const rows = () =>
  within(screen.getByRole("tabpanel", { name: "Lista" }))
    .queryAllByRole("button", { name: /^Marvosa/ })
    .map((row) => row.textContent);
/**
 * Compares the first rows only: lists("Monterrey", "Valle") wants "Marvosa Monterrey" and "Marvosa
 * Valle" on top and leaves open what follows.
 */
const lists = (...names: string[]) =>
  waitFor(() => expect(rows().slice(0, names.length)).toEqual(names.map((name) => `Marvosa ${name}`)));

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  shown.mockClear();
  await signIn(sandbox);
});

test("near the shopper the nearest store comes first, and all stores come by name", async () => {
  device(monterrey);
  await openLocator();
  await lists("Monterrey", "Valle");
  expect(screen.getAllByText(/^[\d.]+ km$/).length).toBeGreaterThan(1);

  type("zzzz");
  fireEvent.keyDown(field(), { key: "Enter" });
  await press("Ver todas las tiendas");
  await lists("Aguascalientes", "Boca del Río");
  fireEvent.keyDown(field(), { key: "Enter" });
  await press("Ver todas las tiendas");
  await lists("Aguascalientes");
  // All stores are looked for around the default point, which the shopper didn't choose, so no
  // distances are shown.
  expect(screen.queryByText(/^[\d.]+ km$/)).toBeNull();

  // The map is opened first; with the list still open, the route parameter would have nothing to
  // change.
  fireEvent.click(screen.getByRole("tab", { name: "Mapa" }));
  navigate(Routes.StoreLocator, { screen: Routes.StoreList });
  await waitFor(() => expect(screen.getByRole("tab", { selected: true }).textContent).toBe("Lista"));
});

test("stores without ids are in the list", async () => {
  sandbox.faults.add({ service: "proxy", only: "/stores", spoil: leftOut("id") });
  device(monterrey);
  await openLocator();
  await lists("Monterrey", "Valle");
});

test("Enter finds the address although it is pressed before the places are known", async () => {
  device(undefined);
  await openLocator();
  await lists("Aguascalientes");
  // The delay puts the return key well ahead of the answer, so submit has to wait for its own
  // request.
  sandbox.faults.add({ service: "maps", delay: 300 });
  type("Mérida");
  fireEvent.keyDown(field(), { key: "Enter" });
  await lists("Mérida", "Cancún");

  // A lookup that fails is told in a toast and leaves the last search as it was, so Mérida stays
  // on top.
  sandbox.faults.add({ service: "maps", status: 500 });
  shown.mockClear();
  type("Puebla");
  fireEvent.keyDown(field(), { key: "Enter" });
  await waitFor(() => expect(shown).toHaveBeenCalled());
  await lists("Mérida", "Cancún");
});

test("a position that arrives late doesn't take the place of a search, unless it is asked for", async () => {
  const readings: Tell[] = [];
  const tellPosition = async () => {
    await waitFor(() => expect(readings).not.toHaveLength(0));
    // splice empties the array while handing out its callbacks. The second call therefore waits
    // for a new reading instead of answering the old one again.
    for (const tell of readings.splice(0)) tell(monterrey);
  };
  device(readings, readings);
  await openLocator();
  type("Mérida");
  await press("Mérida, Yuc., México");
  await lists("Mérida");
  expect(screen.queryByRole("list")).toBeNull();

  // A position that merely arrives doesn't replace the search; it takes the press of the button
  // below to drop it.
  await tellPosition();
  await lists("Mérida");
  await press("Utilizar mi ubicación actual");
  await tellPosition();
  await lists("Monterrey");
});

test("stores that can't be had are not none", async () => {
  device(undefined);
  sandbox.faults.add({ service: "proxy", only: "/stores", status: 500, times: 1 });
  // Not awaited yet: openLocator waits for the list tab, which is drawn only once stores have
  // arrived, and here they arrive only after the retry.
  const opening = openLocator();
  await press("Reintentar");
  await opening;
  await lists("Aguascalientes");
});
