import { queryClient } from "@domain/queryClient";
import { clearStoredData, setAuthCredentials } from "@domain/session";
import texts from "@locales/es.json";
import i18n from "@locales/i18n";
import { backOrPush } from "@navigation/backOrPush";
import { Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { CreditPaymentsContainer } from "./CreditPaymentsContainer";
import { PayOtherCardSelectAmountSection } from "./PayOtherCardSelectAmountSection";

i18n.addResourceBundle("es", "translation", texts, true);
void i18n.changeLanguage("es");

const Stack = createStackNavigator<RouteParams>();
const OTHER = /Pagar otra tarjeta/i;

let sandbox: ReturnType<typeof openSandbox>;
let navigation: ReturnType<typeof createNavigationContainerRef<RouteParams>>;

const rows = () => screen.getAllByTestId("payment-card-item").map((row) => row.textContent);
const inFront = () => {
  const { name, params } = navigation.getCurrentRoute() ?? {};
  return [name, params];
};
const navigate = (params: RouteParams["CreditPayments"]) =>
  act(() => navigation.navigate(Routes.CreditPayments, params));

async function openList(customer: string) {
  const session = sandbox.world.sessions.login(`${customer}@marvosa.test`, "Marvosa#2027");
  if (session) await setAuthCredentials(session, false);
  render(
    <AppProviders>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ animation: "none" }} UNSTABLE_router={backOrPush}>
          <Stack.Screen name={Routes.CreditPayments} component={CreditPaymentsContainer} />
          <Stack.Screen name={Routes.CreditPaymentDetail}>{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </AppProviders>,
  );
}

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
  navigation = createNavigationContainerRef<RouteParams>();
});
afterEach(cleanup);

test("every card is listed once, and a link to one opens its payment once", async () => {
  await openList("ana");
  await waitFor(() => expect(rows()).toHaveLength(8));
  expect(rows()[1]).toMatch(/^VANTAAdicional•••• 4425Fecha de vencimiento: 07\/\d{4}de \$310.00$/);

  navigate({ cardId: "sc-vanta-4417" });
  expect(inFront()).toEqual([Routes.CreditPaymentDetail, { cardId: "sc-vanta-4417" }]);
  act(() => navigation.goBack());
  navigate({ cardId: "sc-vanta-4417" });
  expect(inFront()[0]).toBe(Routes.CreditPayments);
  navigate({ cardId: "sc-orbel-2806" });
  expect(inFront()).toEqual([Routes.CreditPaymentDetail, { cardId: "sc-orbel-2806" }]);
});

test("cards that can't be loaded aren't told to be none, and another's card can be paid meanwhile", async () => {
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCards", status: 500, times: 1 });
  await openList("ana");
  const retry = await screen.findByRole("button", { name: "Reintentar" });
  expect(screen.queryByText("Aún no hay tarjetas")).toBeNull();
  fireEvent.click(screen.getByRole("button", { name: OTHER }));
  expect(inFront()).toEqual([Routes.CreditPaymentDetail, { payOtherCard: true }]);
  act(() => navigation.goBack());
  fireEvent.click(retry);
  await waitFor(() => expect(rows()).toHaveLength(8));
});

test("another's card is paid when its number was typed twice alike and the amount is above zero", async () => {
  const onContinue = jest.fn();
  render(
    <SafeAreaProvider>
      <PayOtherCardSelectAmountSection onContinue={onContinue} payForOtherCardNumber="" />
    </SafeAreaProvider>,
    { wrapper: AppProviders },
  );
  const type = async (label: string, value: string, message?: string) => {
    const field = screen.getByRole<HTMLInputElement>("textbox", { name: label });
    fireEvent.change(field, { target: { value } });
    fireEvent.blur(field);
    await waitFor(() => expect(screen.queryByRole("alert")?.textContent).toBe(message));
    return field.value;
  };
  const proceed = () => screen.getByRole("button", { name: "Continuar" });
  const [number, again, amount] = [
    "Ingresa el número de la Tarjeta Marvosa",
    "Ingresa nuevamente el número",
    "Valor a pagar",
  ] as const;

  await type(
    number,
    "6048-1100",
    "El número de la tarjeta de campo debe tener al menos 16 caracteres de longitud",
  );
  await type(number, "6048110059037248");
  await type(again, "6048110059037249", "Los números de tarjeta deben coincidir");
  await type(again, "6048110059037248");
  await type(amount, "$0.00", "Por favor, rellene este campo");
  expect(proceed().getAttribute("aria-disabled")).toBe("true");
  expect(await type(amount, "1099.505")).toBe("$1,099.50");
  fireEvent.click(proceed());
  await waitFor(() =>
    expect(onContinue).toHaveBeenCalledWith({ cardNumber: "6048110059037248", amount: 1099.5 }),
  );
});
