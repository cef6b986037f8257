/*
 * Runs the three map screens together against the sandbox, so that what one leaves behind could
 * show up in another. The first test searches on one map, opens a store's map and follows the way
 * to the drawn route; the cases after it check what the shopper is told when no route comes.
 */
import "../../../scripts/jest/spanish";
import { store } from "@legacyState";
import { GetMapAddressSelectors, mapAddressRequest } from "@legacyState/map";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { fireEvent, screen, waitFor } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { MapDirectionContainer } from "../MapDirection/MapDirectionContainer";
import { MapContainer } from "../Maps/MapContainer";
import { StoreLocatorMapContainer } from "./StoreLocatorMapContainer";

const shown = jest.spyOn(Toast, "show").mockImplementation();

const openMap = () =>
  openScreens({
    [Routes.Maps]: MapContainer,
    [Routes.StoreLocationMap]: StoreLocatorMapContainer,
    [Routes.MapDirection]: MapDirectionContainer,
  });

/**
 * Has to run before the press that asks for the location. The status is a real event target, so
 * listeners can be added to it, and the position is told at once.
 */
function deviceAt(latitude: number, longitude: number) {
  const status = Object.assign(new EventTarget(), { state: "granted" });
  const position = { coords: { latitude, longitude }, timestamp: 0 };
  Object.assign(navigator, {
    permissions: { query: async () => status },
    geolocation: { getCurrentPosition: (tell: (found: object) => void) => tell(position) },
  });
}

test("a store's map begins at the store, not where another map was left, and shows the whole way there", async () => {
  const { world } = openSandbox();
  openMap();
  const field = await screen.findByRole("textbox", { name: "Text input field" });
  fireEvent.change(field, { target: { value: "polanco" } });
  fireEvent.keyDown(field, { key: "Enter" });
  await screen.findByText(/11560/);
  const atSea = { latitude: 18, longitude: -120 };
  // Changes the address in the shared state to an empty one. The open map still shows 11560
  // afterwards, so it doesn't take its address from there.
  store.dispatch(mapAddressRequest(atSea));
  await waitFor(() => expect(GetMapAddressSelectors.getMapAddress(store.getState())).toEqual({}));
  screen.getByText(/11560/);

  const shop = world.places.all.find(({ name }) => name === "Marvosa Coyoacán");
  if (!shop) throw new Error("No store");
  navigationRef.navigate(Routes.StoreLocationMap, {
    region: { lat: shop.latitude, lng: shop.longitude },
    storeName: shop.name,
  });
  // This is the store's own postal code, so the map didn't start at the place searched for before.
  await screen.findByText(/04100$/);

  deviceAt(19.4, -99.15);
  fireEvent.click(screen.getByRole("button", { name: "OPEN MAPS FOR DIRECTION" }));
  const line = await waitFor(() => {
    const [found] = document.getElementsByTagName("polyline");
    if (!found) throw new Error("No way yet");
    return found;
  });
  await waitFor(() => {
    // Turns "10,20 30,40" into [[10, 20], [30, 40]]. An empty attribute gives [[0]], whose missing
    // y defaults to -1 and fails the check, so a line without points can't pass.
    const points = (line.getAttribute("points") ?? "")
      .split(" ")
      .map((point) => point.split(",").map(Number));
    // Each point must lie within 400 by 800, or part of the way would be out of sight.
    expect(points.every(([x = -1, y = -1]) => x >= 0 && x <= 400 && y >= 0 && y <= 800)).toBe(true);
  });
});

test.each([
  ["where no road leads", undefined, "Sorry, we could not determine the route to the store."],
  ["without the map service's own words, when it fails", 500, "Algo salió mal. Inténtalo de nuevo."],
])("%s, the shopper is told", async (_, status, text) => {
  const { faults } = openSandbox();
  // The first case adds no fault: the service answers, but has no road between these two points.
  if (status) faults.add({ service: "maps", status });
  const destination = { latitude: 19.43, longitude: -99.18 };
  openMap();
  navigationRef.navigate(Routes.MapDirection, {
    origin: { latitude: 37.77, longitude: -122.41 },
    destination,
  });
  // The two cases expect different texts, so a toast left from the first can't satisfy the second.
  await waitFor(() => expect(shown.mock.lastCall?.[0].text1).toBe(text));
});
