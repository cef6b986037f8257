import { settings } from "@config/settings";
import { setAuthCredentials } from "@domain/session";
import i18n from "@locales/i18n";
import { localTranslations } from "@locales/localTranslations";
import { Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { setToken } from "@storage/secure";
import { fireEvent, render, screen } from "@testing-library/react";
import { statementMonths } from "../../../sandbox/store/cardStatements";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { PDFPreviewContainer } from "./PDFPreviewContainer";

i18n.addResourceBundle("es", "translation", localTranslations.resources.es);
void i18n.changeLanguage("es");

const Stack = createStackNavigator<RouteParams>();
const card = "sc-vanta-4417";

let sandbox: ReturnType<typeof openSandbox>;

beforeEach(async () => {
  sandbox = openSandbox();
  jest.spyOn(console, "warn").mockImplementation();
  URL.createObjectURL = () => "about:blank#statement";
  URL.revokeObjectURL = () => {};
  const session = sandbox.world.sessions.login("ana@marvosa.test", "Marvosa#2027");
  if (session) await setAuthCredentials(session, false);
});

function openStatement() {
  const sample = sandbox.world.cards.get(card, "abAna0001");
  const [month] = sample ? statementMonths(sample, new Date()) : [];
  const uri = `${settings.functionsProduction}statement/v1/${card}/${month}`;
  render(
    <AppProviders>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ animation: "none" }}>
          <Stack.Screen
            name={Routes.PDFPreview}
            component={PDFPreviewContainer}
            initialParams={{ uri, fileName: "estado-de-cuenta-mayo-2027.pdf" }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </AppProviders>,
  );
}

test("a statement that didn't come can be asked for again, and can't be shared until then", async () => {
  sandbox.faults.add({ service: "files", status: 500, times: 1 });
  openStatement();
  const retry = await screen.findByRole("button", { name: "Reintentar" });
  expect(screen.getByRole("button", { name: "Compartir" })).toHaveProperty("disabled", true);
  fireEvent.click(retry);
  await screen.findByTitle("PDF");
  expect(screen.queryByRole("button", { name: "Reintentar" })).toBeNull();
});

test("a statement opens after the session has run out", async () => {
  await setToken("old");
  openStatement();
  await screen.findByTitle("PDF");
});
