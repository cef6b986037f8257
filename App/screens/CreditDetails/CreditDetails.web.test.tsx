import { PortalHost } from "@components/DesignSystem/Portal/Portal";
import { queryClient } from "@domain/queryClient";
import { setAuthCredentials } from "@domain/session";
import type { MarvosaCard } from "@domain/storeCard/MarvosaCard";
import i18n from "@locales/i18n";
import { localTranslations } from "@locales/localTranslations";
import { Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { records } from "@platform/records";
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import Toast from "react-native-toast-message";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { CreditDetailsContainer } from "./CreditDetailsContainer";

i18n.addResourceBundle("es", "translation", localTranslations.resources.es);
void i18n.changeLanguage("es");

const Stack = createStackNavigator<RouteParams>();
const OWNER = "abAna0001";

let sandbox: ReturnType<typeof openSandbox>;
let navigation: ReturnType<typeof createNavigationContainerRef<RouteParams>>;
let toasts: unknown[];

const press = (id: string) => fireEvent.click(screen.getByTestId(id));
const inFront = () => navigation.getCurrentRoute()?.name;

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  records.events.length = 0;
  toasts = [];
  jest.spyOn(Toast, "show").mockImplementation(({ type, text1 }) => void toasts.push([type, text1]));
  const session = sandbox.world.sessions.login("ana@marvosa.test", "Marvosa#2027");
  if (session) await setAuthCredentials(session, false);
});

async function openCard(id: string) {
  navigation = createNavigationContainerRef<RouteParams>();
  render(
    <AppProviders>
      <NavigationContainer ref={navigation}>
        <SafeAreaProvider>
          <PortalHost>
            <Stack.Navigator screenOptions={{ animation: "none" }}>
              <Stack.Screen name={Routes.Resume}>{() => null}</Stack.Screen>
              <Stack.Screen name={Routes.CreditDetails} component={CreditDetailsContainer} />
            </Stack.Navigator>
          </PortalHost>
        </SafeAreaProvider>
      </NavigationContainer>
    </AppProviders>,
  );
  const card = { id, cardStatus: "ACTIVE", cardDescription: "VANTA", maskedCardNumber: id.slice(-4) };
  act(() => navigation.navigate(Routes.CreditDetails, { card: card as MarvosaCard, secondaryCards: [] }));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
}

async function removeCard() {
  press("credit-card-details-open-more-sheet");
  press("credit-card-details-remove-card-action");
  await screen.findByTestId("credit-card-details-remove-card-yes-button");
  press("credit-card-details-remove-card-yes-button");
  press("credit-card-details-remove-card-yes-button");
}

test("a removed card is left, once", async () => {
  await openCard("sc-vanta-4417");
  const unlink = jest.spyOn(sandbox.world.cards, "unlink");
  await removeCard();
  await waitFor(() => expect(inFront()).toBe(Routes.Resume));
  expect(navigation.getRootState()?.routes).toHaveLength(1);
  expect(toasts).toEqual([["success", "La tarjeta ha sido removida de la app"]]);
  expect(unlink).toHaveBeenCalledTimes(1);
});

test.each([
  ["the server refuses", "sc-tellaro-6671", undefined],
  ["the server fails", "sc-vanta-4417", 500],
])("a card that stays because %s is told of", async (_, id, status) => {
  await openCard(id);
  if (status) sandbox.faults.add({ service: "graphql", only: "RemoveMarvosaCard", status });
  await removeCard();
  await waitFor(() =>
    expect(toasts).toEqual([["error", "Ha ocurrido un error no esperado. Por favor intenta mas tarde"]]),
  );
  expect(inFront()).toBe(Routes.CreditDetails);
});

test("a card that was blocked meanwhile can't be blocked again", async () => {
  await openCard("sc-vanta-4417");
  const card = sandbox.world.cards.get("sc-vanta-4417", OWNER);
  if (card) card.status = "BLOCKED";
  await act(() => queryClient.refetchQueries({ queryKey: ["credit"] }));
  const [block] = screen.getAllByRole("button", { name: "Bloquea tu Tarjeta", hidden: true });
  await waitFor(() => expect(block).toHaveProperty("disabled", true));
});
