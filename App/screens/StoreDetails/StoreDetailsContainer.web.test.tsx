import { queryClient } from "@domain/queryClient";
import { setAuthCredentials } from "@domain/session";
import texts from "@locales/es.json";
import i18n from "@locales/i18n";
import { Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { PhoneScreen } from "../../../scripts/jest/PhoneScreen";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { StoreDetailsContainer } from "./StoreDetailsContainer";

i18n.addResourceBundle("es", "translation", texts, true);
void i18n.changeLanguage("es");

const Stack = createStackNavigator<RouteParams>();

let sandbox: ReturnType<typeof openSandbox>;
let navigation: ReturnType<typeof createNavigationContainerRef<RouteParams>>;

function openStore(params?: RouteParams["StoreDetails"]) {
  render(
    <AppProviders>
      <PhoneScreen>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{ animation: "none" }}>
            <Stack.Screen
              name={Routes.StoreDetails}
              component={StoreDetailsContainer}
              initialParams={params}
            />
            <Stack.Screen name={Routes.Main}>{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </PhoneScreen>
    </AppProviders>,
  );
}

const press = async (name: string) => fireEvent.click(await screen.findByRole("button", { name }));

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  navigation = createNavigationContainerRef<RouteParams>();
  const session = sandbox.world.sessions.login("ana@marvosa.test", "Marvosa#2027");
  if (session) await setAuthCredentials(session, false);
});
afterEach(cleanup);

test("a store leads to the nearest others, whose distance from it is not one from the shopper", async () => {
  const store = sandbox.world.places.near(25.67, -100.31)[0];
  if (!store) throw new Error("No store");
  sandbox.faults.add({ service: "proxy", only: "/stores", status: 500, times: 1 });
  openStore({ store: { ...store, distance_unit: "km" }, isSetSearchFromLocation: true });
  await screen.findByText(`${store.distance} km`);

  await press("Reintentar");
  await waitFor(() => expect(screen.getAllByText(/km de Marvosa Monterrey$/)).toHaveLength(3));
  await press("Marvosa Valle");
  await screen.findByRole("heading", { name: "Marvosa Valle" });
  await waitFor(() => expect(screen.getAllByText(/km de Marvosa Valle$/)).toHaveLength(3));
  expect(screen.queryByText(/km$/)).toBeNull();
  expect(navigation.getRootState()?.routes).toHaveLength(1);
});

test("without a store there is a way to all of them", async () => {
  openStore();
  await press("Ver todas las tiendas");
  await waitFor(() =>
    expect(navigation.getCurrentRoute()?.params).toMatchObject({
      params: { screen: Routes.StoreLocator, params: { screen: Routes.StoreList } },
    }),
  );
});
