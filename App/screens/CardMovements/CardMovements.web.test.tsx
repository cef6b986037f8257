import { queryClient } from "@domain/queryClient";
import { setAuthCredentials } from "@domain/session";
import type { MarvosaCard } from "@domain/storeCard/MarvosaCard";
import i18n from "@locales/i18n";
import { localTranslations } from "@locales/localTranslations";
import { Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { fireEvent, render, screen } from "@testing-library/react";
import { subMonths } from "date-fns";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { CardMovements } from "./CardMovements";

i18n.addResourceBundle("es", "translation", localTranslations.resources.es);
void i18n.changeLanguage("es");

const Stack = createStackNavigator<RouteParams>();
const card = { id: "sc-vanta-4417", maskedCardNumber: "4417" } as MarvosaCard;
const EMPTY = "Aún no hay movimientos";

let sandbox: ReturnType<typeof openSandbox>;

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  const session = sandbox.world.sessions.login("ana@marvosa.test", "Marvosa#2027");
  if (session) await setAuthCredentials(session, false);
});

/** Opens the movements of a card that was used so many months ago, each time in a store of that name. */
function openMovements(monthsAgo: number[]) {
  const sample = sandbox.world.cards.get(card.id, "abAna0001");
  const [movement] = sample?.transactions ?? [];
  if (!sample || !movement) throw new Error("The sandbox has no such card");
  sample.transactions = monthsAgo.map((months) => ({
    ...movement,
    type: "DEBIT",
    reference: String(months),
    store: `hace ${months}`,
    date: subMonths(new Date(), months).toISOString(),
  }));
  render(
    <AppProviders>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ animation: "none" }}>
          <Stack.Screen name={Routes.CardMovements} component={CardMovements} initialParams={{ card }} />
        </Stack.Navigator>
      </NavigationContainer>
    </AppProviders>,
  );
}

test("movements that can't be had aren't none", async () => {
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCardTransactions", status: 500 });
  openMovements([1]);
  const retry = await screen.findByRole("button", { name: "Reintentar" });
  expect(screen.queryByText(EMPTY)).toBeNull();
  sandbox.faults.clear();
  fireEvent.click(retry);
  await screen.findByText("Marvosa hace 1");
});
