import { queryClient } from "@domain/queryClient";
import texts from "@locales/es.json";
import i18n from "@locales/i18n";
import { Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { ConfigurationStorageKeys, getStringConfigurationItem, setConfigurationItem } from "@storage";
import { fireEvent, render, screen } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { PhoneScreen } from "../../../scripts/jest/PhoneScreen";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { CreditPromotionsContainer } from "./CreditPromotionsContainer";

i18n.addResourceBundle("es", "translation", texts, true);
void i18n.changeLanguage("es");

const Stack = createStackNavigator<RouteParams>();

const preview = {
  isAppetize: true,
  isPublished: true,
  isArchived: false,
  appId: "marvosa",
  timezone: "America/Mexico_City",
  timezoneOffset: 360,
};
const storedPreview = () => JSON.parse(getStringConfigurationItem(ConfigurationStorageKeys.Appetize) ?? "{}");

test("a preview shows what is on at its moment; its end brings back today", async () => {
  openSandbox();
  const past = Date.now() - 5 * 365 * 86_400_000;
  setConfigurationItem(ConfigurationStorageKeys.Appetize, { ...preview, timeOverride: past });
  queryClient.clear();
  render(
    <AppProviders>
      <PhoneScreen>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ animation: "none" }}>
            <Stack.Screen name={Routes.CreditPromotions} component={CreditPromotionsContainer} />
          </Stack.Navigator>
        </NavigationContainer>
      </PhoneScreen>
    </AppProviders>,
  );
  await screen.findByText("Estamos preparando algo nuevo para ti.");
  fireEvent.click(screen.getByRole("button", { name: "Cerrar" }));
  await screen.findByRole("button", { name: /18 meses/ });
  expect(screen.queryByText("Preview")).toBeNull();
  expect(storedPreview()).toMatchObject({ isAppetize: false, appId: "marvosa" });
  expect(Date.now() - storedPreview().timeOverride).toBeLessThan(60_000);
});
