import { queryClient } from "@domain/queryClient";
import texts from "@locales/es.json";
import i18n from "@locales/i18n";
import { Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { fireEvent, render, screen } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { HelpContainer } from "./HelpContainer";
import { HelpDetailContainer } from "./HelpDetailContainer";

i18n.addResourceBundle("es", "translation", texts, true);
void i18n.changeLanguage("es");

const Stack = createStackNavigator<RouteParams>();

function open(params?: RouteParams["Help"]) {
  queryClient.clear();
  render(
    <AppProviders>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ animation: "none", headerShown: false }}>
          <Stack.Screen name={Routes.Help} component={HelpContainer} initialParams={params} />
          <Stack.Screen name={Routes.HelpDetail} component={HelpDetailContainer} />
        </Stack.Navigator>
      </NavigationContainer>
    </AppProviders>,
  );
}

const retry = async () => fireEvent.click(await screen.findByRole("button", { name: "Reintentar" }));

test("the topics and a topic's page each offer another try when they don't arrive", async () => {
  const { faults } = openSandbox();
  faults.add({ service: "content", only: "Help", status: 503, times: 1 });
  open();
  await retry();
  const topic = await screen.findByRole("link", { name: "Pagar mi tarjeta" });
  expect(screen.getByRole("heading", { name: "¿Cómo te ayudamos?" })).toBeTruthy();

  faults.add({ service: "content", only: "remote-component", status: 503, times: 1 });
  fireEvent.click(topic);
  await retry();
  await screen.findByText("¿Cuándo se refleja?");
});

test("a topic without a label has no row; opened as questions the screen is named so", async () => {
  const data = [{ remoteComponentPath: "a" }, { label: "faqs", remoteComponentPath: "b" }];
  const helpList = { title: "credit.help.title", description: "credit.help.choose", data };
  openSandbox().world.screens.set("Help", { helpList });
  open({ asFAQs: true });
  await screen.findByRole("heading", { name: "Preguntas frecuentes" });
  expect(screen.getAllByRole("link")).toHaveLength(1);
});
