import { BagProvider } from "@domain/bag";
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
import { VoucherContainer } from "./VoucherContainer";

i18n.addResourceBundle("es", "translation", texts, true);
void i18n.changeLanguage("es");

const Stack = createStackNavigator<RouteParams>();

function open() {
  queryClient.clear();
  render(
    <AppProviders>
      <BagProvider>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ animation: "none" }}>
            <Stack.Screen name={Routes.Voucher} component={VoucherContainer} />
          </Stack.Navigator>
        </NavigationContainer>
      </BagProvider>
    </AppProviders>,
  );
}

test.each([[[]], [{ id: "1" }], ["pronto"]])("vouchers given as %p are none", async (vouchers) => {
  openSandbox().world.screens.set("Voucher", { vouchers });
  open();
  await screen.findByText("You don’t have any voucher");
});

test("vouchers that don't arrive aren't none: they come with another try", async () => {
  openSandbox().faults.add({ service: "content", only: "Voucher", status: 503, times: 1 });
  open();
  fireEvent.click(await screen.findByRole("button", { name: "Reintentar" }));
  await screen.findByRole("link", { name: "10% en toda tu bolsa" });
});
