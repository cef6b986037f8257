import { queryClient } from "@domain/queryClient";
import { clearStoredData, setAuthCredentials } from "@domain/session";
import texts from "@locales/es.json";
import i18n from "@locales/i18n";
import { Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { PhoneScreen } from "../../../scripts/jest/PhoneScreen";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { sampleCard } from "../../Components/CreditSection/stories/sampleCard";
import { BlockCardContainer } from "./BlockCardContainer";

i18n.addResourceBundle("es", "translation", texts, true);
void i18n.changeLanguage("es");

const Stack = createStackNavigator<RouteParams>();
let sandbox: ReturnType<typeof openSandbox>;
let navigation: ReturnType<typeof createNavigationContainerRef<RouteParams>>;

const press = async (name: string) => fireEvent.click(await screen.findByRole("button", { name }));

async function openScreen(id: string) {
  sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
  const session = sandbox.world.sessions.login("ana@marvosa.test", "Marvosa#2027");
  if (session) await setAuthCredentials(session, false);
  navigation = createNavigationContainerRef<RouteParams>();
  render(
    <AppProviders>
      <NavigationContainer
        ref={navigation}
        initialState={{
          routes: [
            { name: Routes.Resume },
            { name: Routes.CreditDetails },
            { name: Routes.BlockCard, params: { card: { ...sampleCard, id } } },
          ],
        }}
      >
        <PhoneScreen>
          <Stack.Navigator screenOptions={{ animation: "none" }}>
            <Stack.Screen name={Routes.Resume}>{() => null}</Stack.Screen>
            <Stack.Screen name={Routes.CreditDetails}>{() => null}</Stack.Screen>
            <Stack.Screen name={Routes.BlockCard} component={BlockCardContainer} />
          </Stack.Navigator>
        </PhoneScreen>
      </NavigationContainer>
    </AppProviders>,
  );
}
afterAll(() => queryClient.clear());

test.each([
  ["sc-vanta-4417", /•••• 0008 se ha BLOQUEADo/, "BLOCKED", Routes.Resume],
  ["sc-standard-3590", /Se ha producido un error al bloquear/, "INACTIVE", Routes.CreditDetails],
])("the card %s is told to be blocked only when it is", async (id, text, status, next) => {
  await openScreen(id);
  fireEvent.click(await screen.findByRole("radio", { name: "Extravío" }));
  await press("Continuar");
  await screen.findByText(text);
  expect(sandbox.world.cards.get(id, "abAna0001")?.status).toBe(status);
  await press("Cerrar");
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(next));
});
