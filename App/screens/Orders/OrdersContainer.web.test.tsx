import { queryClient } from "@domain/queryClient";
import { clearStoredData, setAuthCredentials } from "@domain/session";
import texts from "@locales/es.json";
import i18n from "@locales/i18n";
import { Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { PortalHost } from "../../Components/DesignSystem/Portal/Portal";
import { OrdersContainer } from "./OrdersContainer";

i18n.addResourceBundle("es", "translation", texts, true);
void i18n.changeLanguage("es");

const Stack = createStackNavigator<RouteParams>();

let sandbox: ReturnType<typeof openSandbox>;
let navigation: ReturnType<typeof createNavigationContainerRef<RouteParams>>;

const requests = () => sandbox.faults.requests("proxy", "/orders").length;
const press = async (name: string) => fireEvent.click(await screen.findByRole("button", { name }));
const mark = (name: string) => fireEvent.click(screen.getByRole("radio", { name }));
const cards = () => screen.queryAllByRole("group").length;
const shows = (count: number, of: number) =>
  waitFor(() => {
    expect(screen.getByText(/Has visto/).textContent).toBe(`Has visto ${count} de ${of} pedidos`);
    expect(cards()).toBe(count);
  });

async function openOrders(customer?: string) {
  const session = customer && sandbox.world.sessions.login(`${customer}@marvosa.test`, "Marvosa#2027");
  if (session) await setAuthCredentials(session, false);
  else setAsyncStorageItem(AsyncStorageKeys.isGuest, true);
  render(
    <AppProviders>
      <NavigationContainer ref={navigation}>
        <PortalHost>
          <Stack.Navigator screenOptions={{ animation: "none" }} initialRouteName={Routes.Orders}>
            <Stack.Screen name={Routes.Main}>{() => null}</Stack.Screen>
            <Stack.Screen name={Routes.Orders} component={OrdersContainer} />
          </Stack.Navigator>
        </PortalHost>
      </NavigationContainer>
    </AppProviders>,
  );
}

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
  navigation = createNavigationContainerRef<RouteParams>();
});
afterEach(cleanup);

test("the history grows page by page, without what failed, and keeps its place while nothing is new", async () => {
  await openOrders("ana");
  await shows(4, 12);
  await press("Carga más");
  await shows(8, 12);
  await act(() => queryClient.refetchQueries({ queryKey: ["orders"] }));
  expect(requests()).toBe(2);
  await press("Carga más");
  await shows(12, 12);
  expect(screen.queryByRole("button", { name: "Carga más" })).toBeNull();

  const [latest] = sandbox.world.orders.of("abAna0001");
  if (latest) latest.status = "failed";
  await act(() => queryClient.refetchQueries({ queryKey: ["orders"] }));
  await shows(4, 11);
});

test("a filter counts once it is confirmed, and an empty one can be changed", async () => {
  for (const order of sandbox.world.orders.of("abBruno0002").slice(1))
    order.creation_date = "2020-05-05T16:00:00.000Z";
  const [latest] = sandbox.world.orders.of("abBruno0002");
  if (latest) latest.creation_date = "2021-05-05T16:00:00.000Z";
  await openOrders("bruno");
  await press("Todos los pedidos");
  mark("2020");
  fireEvent.keyDown(document.body, { key: "Escape" });
  await shows(3, 3);
  await press("Todos los pedidos");
  await press("OK");
  await shows(2, 2);

  await press("2020");
  mark("Últimos 6 Meses");
  await press("OK");
  await screen.findByText("No hiciste pedidos en este periodo.");
  await press("Últimos 6 meses");
  mark("Todos Los Pedidos");
  await press("OK");
  await shows(3, 3);
});

test("a history that can't be had isn't an empty one", async () => {
  sandbox.faults.add({ service: "proxy", only: "/orders", status: 500, times: 1 });
  await openOrders("carla");
  await press("Reintentar");
  await press("EMPIEZA A COMPRAR");
  expect(navigation.getRootState()?.routes).toMatchObject([{ name: Routes.Main }]);
});

test("a guest is led to the sign-in", async () => {
  await openOrders();
  await waitFor(() =>
    expect(navigation.getRootState()?.routes).toMatchObject([
      {
        name: Routes.Main,
        params: { screen: Routes.AccountNavigation, params: { params: { showLoginModal: true } } },
      },
    ]),
  );
  expect(requests()).toBe(0);
});
