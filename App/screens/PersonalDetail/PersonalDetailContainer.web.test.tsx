import { ToastHelper } from "@components/DesignSystem/Toast/ToastHelper";
import { queryClient } from "@domain/queryClient";
import { clearStoredData, generateGetCustomerKey, setAuthCredentials } from "@domain/session";
import texts from "@locales/es.json";
import i18n from "@locales/i18n";
import { Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { PersonalDetailContainer } from "./PersonalDetailContainer";

i18n.addResourceBundle("es", "translation", texts, true);
void i18n.changeLanguage("es");

const Stack = createStackNavigator<RouteParams>();
const ANA = "abAna0001";
const RECORD = `/customers/${ANA}`;

let sandbox: ReturnType<typeof openSandbox>;
const ana = () => sandbox.world.people.all.get(ANA);
const field = (name: string) => screen.findByRole<HTMLInputElement>("textbox", { name });
const press = async (name: string) => fireEvent.click(await screen.findByRole("button", { name }));

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
  const session = sandbox.world.sessions.login("ana@marvosa.test", "Marvosa#2027");
  if (session) await setAuthCredentials(session, false);
});
afterEach(cleanup);

const open = () =>
  render(
    <AppProviders>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ animation: "none" }}>
          <Stack.Screen name={Routes.PersonalDetail} component={PersonalDetailContainer} />
        </Stack.Navigator>
      </NavigationContainer>
    </AppProviders>,
  );

test("an old copy of the record doesn't undo what was changed elsewhere, and bare digits are a phone", async () => {
  Object.assign(ana() ?? {}, { phone: "5598765432" });
  const old = { customer_id: ANA, first_name: "zelvor", last_name: "user", phone_home: "55 0000 0000" };
  queryClient.setQueryData(generateGetCustomerKey(ANA), old, { updatedAt: 1 });
  open();
  fireEvent.change(await field("Segundo nombre"), { target: { value: "" } });
  await press("Guardar cambios");
  await waitFor(() =>
    expect(ana()).toMatchObject({ firstName: "Ana", secondName: "", phone: "55 9876 5432" }),
  );
});

test("an account without a name asks for one", async () => {
  Object.assign(ana() ?? {}, { firstName: "zelvor", lastName: "user" });
  open();
  expect((await field("Nombre")).value + (await field("Apellido")).value).toBe("");
  await press("Guardar cambios");
  expect(await screen.findAllByText("Por favor completa este campo")).toHaveLength(2);
  expect(ana()?.firstName).toBe("zelvor");
});

test("a record that can't be had is asked for again, and a refused change stays in the form", async () => {
  const tell = jest.spyOn(ToastHelper, "error");
  sandbox.faults.add({ service: "proxy", only: RECORD, status: 500, times: 1 });
  open();
  await press("Reintentar");
  fireEvent.change(await field("Nombre"), { target: { value: "Anita" } });

  sandbox.faults.add({ service: "proxy", only: RECORD, drop: true, times: 1 });
  await press("Guardar cambios");
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
  expect((await field("Nombre")).value).toBe("Anita");
  await press("Guardar cambios");
  await waitFor(() => expect(ana()?.firstName).toBe("Anita"));
});
