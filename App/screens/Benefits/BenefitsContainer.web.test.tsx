import { queryClient } from "@domain/queryClient";
import texts from "@locales/es.json";
import i18n from "@locales/i18n";
import { Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { PhoneScreen } from "../../../scripts/jest/PhoneScreen";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { BenefitsContainer } from "./BenefitsContainer";
import { DetailContainer } from "./DetailContainer";

i18n.addResourceBundle("es", "translation", texts, true);
void i18n.changeLanguage("es");

const Stack = createStackNavigator<RouteParams>();
const navigation = createNavigationContainerRef<RouteParams>();

function open(params?: RouteParams["Benefits"]) {
  queryClient.clear();
  render(
    <AppProviders>
      <PhoneScreen>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{ animation: "none" }}>
            <Stack.Screen name={Routes.Benefits} component={BenefitsContainer} initialParams={params} />
            <Stack.Screen name={Routes.BenefitsDetail} component={DetailContainer} />
          </Stack.Navigator>
        </NavigationContainer>
      </PhoneScreen>
    </AppProviders>,
  );
}

const press = async (name: string) => fireEvent.click(await screen.findByText(name));
const section = (title: string) => ({ navigationItems: [{ title, bannerLocation: "nowhere", more: 1 }] });

afterEach(cleanup);

test("shows the tier of the holder's card, then the tier that is pressed, and opens a benefit", async () => {
  const benefitsNavigationList = {
    "card-benefit-orbel": section("Uno"),
    "card-benefit-marvosa": section("Dos"),
  };
  openSandbox().world.screens.set("CreditBenefitsNavigation", { benefitsData: [{ benefitsNavigationList }] });
  open({ cardFranchise: "ORBEL" });
  await screen.findByText("Uno");
  await press(texts["credit.benefits.cardMarvosa"]);
  await press("Dos");
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: Routes.BenefitsDetail,
    params: { data: { title: "Dos", bannerLocation: "nowhere", more: 1 }, backTitle: "Beneficios" },
  });
  await screen.findByText("Estamos preparando algo nuevo para ti.");
});

test.each([
  ["a failure", undefined],
  ["content without a list", { benefitsData: [{}] }],
  ["content that isn't a list", { benefitsData: "pronto" }],
])("after %s there is another try", async (_, content) => {
  const { faults, world } = openSandbox();
  if (content) world.screens.set("CreditBenefitsNavigation", content);
  else faults.add({ service: "content", only: "CreditBenefitsNavigation", status: 503, times: 1 });
  open();
  const retry = await screen.findByText("Reintentar");
  world.screens.delete("CreditBenefitsNavigation");
  fireEvent.click(retry);
  await screen.findByText("Beneficios Vanta");
});
