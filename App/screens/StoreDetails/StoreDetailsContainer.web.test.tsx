/*
 * Opens the store screen against a sandboxed server, once with a store and once without. The first
 * test goes through a failed load, a retry and a move to a near store; the second follows the way
 * to the full list.
 */
import "../../../scripts/jest/spanish";
import { queryClient } from "@domain/queryClient";
import { navigationRef, Routes } from "@routes/RootNavigation";
import type { RouteParams } from "@routes/routeParams";
import { fireEvent, screen, waitFor } from "@testing-library/react";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { StoreDetailsContainer } from "./StoreDetailsContainer";

let sandbox: Sandbox;

/**
 * Main is registered without a component of its own because the way to all stores leads into it.
 */
function openStore(params?: RouteParams["StoreDetails"]) {
  openScreens({ [Routes.StoreDetails]: StoreDetailsContainer, [Routes.Main]: null }, { params });
}

const press = async (name: string) => fireEvent.click(await screen.findByRole("button", { name }));

beforeEach(async () => {
  sandbox = openSandbox();
  // The client is shared by the whole module, and stores cached by another test could spare the
  // request that has to fail here.
  queryClient.clear();
  await signIn(sandbox);
});

test("a store leads to the nearest others, whose distance from it is not one from the shopper", async () => {
  const store = sandbox.world.places.near(25.67, -100.31)[0];
  if (!store) throw new Error("No store");
  // Only the first request for stores fails, so the retry succeeds.
  sandbox.faults.add({ service: "proxy", only: "/stores", status: 500, times: 1 });
  openStore({ store: { ...store, distance_unit: "km" }, isSetSearchFromLocation: true });
  await screen.findByText(`${store.distance} km`);

  await press("Reintentar");
  await waitFor(() => expect(screen.getAllByText(/km de Marvosa Monterrey$/)).toHaveLength(3));
  await press("Marvosa Valle");
  await screen.findByRole("heading", { name: "Marvosa Valle" });
  await waitFor(() => expect(screen.getAllByText(/km de Marvosa Valle$/)).toHaveLength(3));
  // Each distance now ends in the name of a store; a bare "km" would claim to be measured from the
  // shopper.
  expect(screen.queryByText(/km$/)).toBeNull();
  // The near store has replaced the first one in the same route.
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
});

test("without a store there is a way to all of them", async () => {
  openStore();
  await press("Ver todas las tiendas");
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
      params: { screen: Routes.StoreLocator, params: { screen: Routes.StoreList } },
    }),
  );
});
