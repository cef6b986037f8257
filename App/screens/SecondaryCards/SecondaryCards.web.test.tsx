import { queryClient } from "@domain/queryClient";
import { clearStoredData, setAuthCredentials } from "@domain/session";
import type { MarvosaCard } from "@domain/storeCard/MarvosaCard";
import texts from "@locales/es.json";
import i18n from "@locales/i18n";
import { Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { PhoneScreen } from "../../../scripts/jest/PhoneScreen";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { SecondaryCardsContainer } from "./SecondaryCardsContainer";

i18n.addResourceBundle("es", "translation", texts, true);
void i18n.changeLanguage("es");

const Stack = createStackNavigator<RouteParams>();
let sandbox: ReturnType<typeof openSandbox>;

const rows = () => screen.queryAllByRole("group").map((row) => row.getAttribute("aria-label")?.slice(-4));

async function openScreen(id?: string) {
  const session = sandbox.world.sessions.login("ana@marvosa.test", "Marvosa#2027");
  if (session) await setAuthCredentials(session, false);
  render(
    <AppProviders>
      <NavigationContainer>
        <PhoneScreen>
          <Stack.Navigator screenOptions={{ animation: "none" }}>
            <Stack.Screen
              name={Routes.SecondaryCards}
              component={SecondaryCardsContainer}
              initialParams={id ? { card: { id } as MarvosaCard } : undefined}
            />
          </Stack.Navigator>
        </PhoneScreen>
      </NavigationContainer>
    </AppProviders>,
  );
}

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
});
afterEach(cleanup);
afterAll(() => queryClient.clear());

test.each([
  ["the chosen card", "sc-vanta-4417", ["4417", "4425", "4433"]],
  ["a card without secondary ones", "sc-orbel-2806", ["2806"]],
  ["a card that is a secondary one", "sc-vanta-4425", []],
  [
    "every card with secondary ones, then those on another's account",
    undefined,
    ["4417", "4425", "4433", "7248"],
  ],
])("%s is listed", async (_, id, digits) => {
  await openScreen(id);
  const isEmpty = () => Boolean(screen.queryByText("No hay tarjetas adicionales"));
  await waitFor(() => expect([rows(), isEmpty()]).toEqual([digits, digits.length === 0]));
});

test("a list that didn't come can be asked for again", async () => {
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCards", status: 503, times: 1 });
  await openScreen("sc-vanta-4417");
  await screen.findByText("No pudimos mostrar tus tarjetas");
  fireEvent.click(screen.getByRole("button", { name: "Reintentar" }));
  await waitFor(() => expect(rows()).toHaveLength(3));
});
