import { queryClient } from "@domain/queryClient";
import { setAuthCredentials } from "@domain/session";
import i18n from "@locales/i18n";
import { localTranslations } from "@locales/localTranslations";
import { Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { fireEvent, render, screen } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { PhoneScreen } from "../../../scripts/jest/PhoneScreen";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { PointsContainer } from "./PointsContainer";

i18n.addResourceBundle("es", "translation", localTranslations.resources.es);
void i18n.changeLanguage("es");

const Stack = createStackNavigator<RouteParams>();
let sandbox: ReturnType<typeof openSandbox>;

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  const session = sandbox.world.sessions.login("ana@marvosa.test", "Marvosa#2027");
  if (session) await setAuthCredentials(session, false);
});
afterAll(() => queryClient.clear());

const openPoints = (cardToken?: string) =>
  render(
    <AppProviders>
      <NavigationContainer>
        <PhoneScreen>
          <Stack.Navigator screenOptions={{ animation: "none" }}>
            <Stack.Screen
              name={Routes.CreditPoints}
              component={PointsContainer}
              initialParams={{ cardToken }}
            />
          </Stack.Navigator>
        </PhoneScreen>
      </NavigationContainer>
    </AppProviders>,
  );

test("points that can't be had aren't shown as none", async () => {
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCardDetails", status: 503, times: 1 });
  openPoints("sc-vanta-4417");
  const retry = await screen.findByRole("button", { name: "Reintentar" });
  expect(screen.queryByText("Puntos por compras")).toBeNull();
  screen.getByText("15,842.00");
  fireEvent.click(retry);
  await screen.findByText("11,089.00");
});

test("another's card can be seen but not chosen, and the card that the wheel shows is the one that counts", async () => {
  openPoints("sc-vanta-4425");
  fireEvent.click(await screen.findByRole("button", { name: "Tarjeta *4425" }));
  const offered = [...(await screen.findByTestId("droplist")).querySelectorAll("option")];
  expect(offered.map(({ textContent }) => textContent)).toEqual(
    sandbox.world.cards
      .of("abAna0001")
      .filter(({ parentId, status }) => !parentId && status !== "BLOCKED")
      .map(({ number }) => `Tarjeta *${number.slice(-4)}`),
  );
  fireEvent.click(screen.getByText("Listo"));
  await screen.findByRole("button", { name: "Tarjeta *4417" });
});

test("without a card to show, as from a link, it shows the first", async () => {
  openPoints();
  await screen.findByRole("button", { name: "Tarjeta *4417" });
  await screen.findByText("11,089.00");
});
