/*
 * Runs the address book and its form together against a sandboxed shop, and checks both what the
 * screen shows and what the shop holds. open() signs a customer in, or marks a guest, and mounts
 * the screens; the small helpers then act through roles and Spanish labels. Failures come from
 * sandbox.faults, and a test that wants the first load to fail must add them before open().
 */
import "../../../scripts/jest/spanish";
import { apolloClient } from "@domain/graphql/client";
import { queryClient } from "@domain/queryClient";
import { clearStoredData } from "@domain/session";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { fireEvent, screen, waitFor, within } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { AddNewOrEditAddressContainer } from "../AddNewOrEditAddress/AddNewOrEditAddressContainer";
import { AddressBookContainer } from "./AddressBookContainer";

const toast = jest.spyOn(Toast, "show").mockImplementation();
jest.spyOn(console, "warn").mockImplementation(); // the form gets functions from the book

let sandbox: Sandbox;

/**
 * The tests lean on what these customers start with: Ana has three addresses, Bruno one and Carla
 * none.
 */
const customers = { ana: "abAna0001", bruno: "abBruno0002", carla: "abCarla0003" };
/**
 * Reads the shop's own data, not the app's cache. Some tests splice this array or assign to its
 * entries to change the shop behind the app's back.
 */
const saved = (customer: keyof typeof customers) =>
  sandbox.world.people.all.get(customers[customer])?.addresses ?? [];
const sent = (method: string) =>
  sandbox.faults.requests("proxy", "/addresses").filter((request) => request.method === method).length;
/**
 * The headlines of the toasts since the last mockClear, oldest first.
 */
const told = () => toast.mock.calls.map(([message]) => message.text1);

const button = (name: string) => screen.findByRole("button", { name });
const press = async (name: string) => fireEvent.click(await button(name));
const card = (name: string) => screen.findByRole("group", { name });
/**
 * Replaces the whole value in one change, and returns the input so that enterZipCode can blur it.
 */
const type = (label: string, value: string) => {
  const input = screen.getByRole("textbox", { name: label });
  fireEvent.change(input, { target: { value } });
  return input;
};
/**
 * Leaving the field matters: blur runs handleSubmitZip, which asks again for a complete code that
 * has no place yet.
 */
const enterZipCode = (value: string) => fireEvent.blur(type("Código postal", value));
const textOf = (label: string) => screen.getByRole<HTMLInputElement>("textbox", { name: label }).value;
const isEnabled = async (name: string) => (await button(name)).getAttribute("aria-disabled") !== "true";

type Start = typeof Routes.AddressBook | typeof Routes.AddNewOrEditAddress;

/**
 * Main lies below the start screen, so that going back has somewhere to land. A start on the form
 * passes no params, as a link would.
 */
async function open(customer?: keyof typeof customers, start: Start = Routes.AddressBook) {
  if (customer) await signIn(sandbox, customer);
  else setAsyncStorageItem(AsyncStorageKeys.isGuest, true);
  openScreens(
    {
      [Routes.Main]: null,
      [Routes.AddressBook]: AddressBookContainer,
      [Routes.AddNewOrEditAddress]: AddNewOrEditAddressContainer,
    },
    { routes: [{ name: Routes.Main }, { name: start }] },
  );
}

/**
 * Fills the required fields that are written by hand, except the postal code: each test decides
 * when and how the place comes in.
 */
function fillIn() {
  type("Nombre", "Carla");
  type("Apellido paterno", "Núñez");
  type("Teléfono", "8112345678");
  type("Calle", "Río Pánuco");
  type("No. Exterior", "12");
}

// Caches, session and toasts outlive a test within this module. Addresses left in the query cache,
// for one, could be shown without the new sandbox being asked.
beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await apolloClient.clearStore();
  await clearStoredData();
  toast.mockClear();
});

// The number serves twice: it switches on the lost answer, and it is how many addresses the shop
// must hold after the first try.
test.each([
  ["didn't take", 0],
  ["took without a word", 1],
])("a new address that the shop %s can be sent again, and is kept once", async (_, taken) => {
  await open("carla");
  await press("Añadir una nueva dirección");
  fillIn();
  // Everything written by hand is there, but neighbourhood, municipality and state are required
  // too and come only with the code.
  expect(await isEnabled("Guardar")).toBe(false);
  enterZipCode("66050");
  await waitFor(() => expect(textOf("Municipio o delegación")).toBe("Gral. escobedo"));

  sandbox.faults.add({ service: "proxy", only: "/addresses", status: 500, times: 2 });
  // With this fault the shop keeps the address while the app hears of a failure, so saved() has
  // one entry although the form is still open.
  if (taken) sandbox.faults.add({ service: "proxy", only: "/addresses", lose: true, times: 1 });
  await press("Guardar");
  await waitFor(() => expect(told()).toHaveLength(1));
  expect(saved("carla")).toHaveLength(taken);
  sandbox.faults.clear();
  expect(textOf("Calle")).toBe("Río Pánuco");

  const save = await button("Guardar");
  fireEvent.click(save);
  fireEvent.click(save);
  const shown = await card("Río Pánuco 12");
  expect(within(shown).getByText("Río Pánuco 12 66050 centro Gral. escobedo Nuevo león")).toBeTruthy();
  // Counted over the whole test, the failed try included. A second quick tap that got through
  // would raise the number above two.
  expect(sent("POST")).toBe(2);
  // Just one entry even if the first try was kept, because the form sends the same address id each
  // time. The neighbourhood is stored as state_code, and the phone typed as 8112345678 arrives in
  // groups.
  expect(saved("carla")).toMatchObject([{ phone: "81 1234 5678", country_code: "MX", state_code: "centro" }]);
  expect(told()).toContain("Dirección añadida");
});

test("a form that a link has opened saves by itself", async () => {
  await open("carla", Routes.AddNewOrEditAddress);
  await screen.findByRole("textbox", { name: "Nombre" });
  fillIn();
  type("Código postal", "97000"); // as the system fills it in: nobody leaves the field
  await waitFor(async () => expect(await isEnabled("Guardar")).toBe(true));
  expect(textOf("Estado o ciudad")).toBe("Yucatán");
  await press("Guardar");
  await waitFor(() => expect(saved("carla")).toHaveLength(1));
  // Only Main is left: the form has closed itself after saving.
  await waitFor(() => expect(navigationRef.getRootState()?.routes).toHaveLength(1));
});

test("the place follows the postal code, and only that", async () => {
  const [address] = saved("bruno");
  const phone = "+34 612 345 678";
  // Set before the book is opened, so that the app loads it. The foreign number would fail the
  // phone rules if it were typed, but passes while it stays as stored.
  Object.assign(address ?? {}, { state_code: "jardines del campestre", phone });
  await open("bruno");
  await press("Editar");
  const colonia = () => button("Colonia jardines del campestre");
  await waitFor(async () => expect((await colonia()).getAttribute("aria-disabled")).not.toBe("true"));
  expect(textOf("Teléfono")).toBe(phone);
  enterZipCode("66220");
  await colonia();
  expect(await isEnabled("Guardar cambios")).toBe(true);

  type("Código postal", "64710");
  // No lookup needs to end for this: the place in the form belongs to another code from the first
  // moment.
  expect(await isEnabled("Guardar cambios")).toBe(false);
  // Two different failures: for 99999 the lookup itself fails, for 00000 it answers without a
  // place. Neither may keep 64710 from working afterwards.
  enterZipCode("99999");
  await screen.findByText(/No pudimos consultar el código postal/);
  enterZipCode("00000");
  await screen.findByText(/no pude ser encontrado/);
  enterZipCode("64710");
  await button("Colonia obrera");
  await press("Guardar cambios");
  const place = { postal_code: "64710", c_municipality: "Monterrey" };
  await waitFor(() => expect(address).toMatchObject({ ...place, phone }));
});

test("an address that was added without a word is in the book on the way back", async () => {
  await open("carla");
  await press("Añadir una nueva dirección");
  fillIn();
  enterZipCode("66050");
  await waitFor(() => expect(textOf("Municipio o delegación")).toBe("Gral. escobedo"));
  sandbox.faults.add({ service: "proxy", only: "/addresses", status: 500, times: 1 });
  sandbox.faults.add({ service: "proxy", only: "/addresses", lose: true, times: 1 });
  await press("Guardar");
  await waitFor(() => expect(told()).toHaveLength(1));
  // The toast spoke of a failure, yet the shop has the address. The book learns of it by
  // refreshing when it regains focus.
  navigationRef.goBack();
  await card("Río Pánuco 12");
});

test("the primary address stays until another takes its place", async () => {
  await open("ana");
  const cedros = "Avenida de los Cedros 118 402";
  const removeFrom = async (name: string) =>
    fireEvent.click(within(await card(name)).getByRole("button", { name: "Eliminar esta dirección" }));

  // This one is primary, so the warning with "ok" appears in place of the question, and no DELETE
  // goes out.
  await removeFrom(cedros);
  await press("ok");
  fireEvent.click(within(await card("Paseo del Molino 2050 Piso 9")).getByRole("radio"));
  // The app sends a change for the second address only; that the first has lost its flag is the
  // shop's doing.
  await waitFor(() => expect(saved("ana").map(({ preferred }) => preferred)).toEqual([false, true, false]));
  await waitFor(async () =>
    expect(
      within(await card(cedros))
        .getByRole("radio")
        .getAttribute("aria-checked"),
    ).toBe("false"),
  );
  expect(sent("DELETE")).toBe(0);

  // The same address can go now that another is primary.
  await removeFrom(cedros);
  await press("Eliminar");
  await waitFor(() => expect(screen.queryByRole("group", { name: cedros })).toBeNull());
  expect(saved("ana")).toHaveLength(2);
});

test.each([
  ["Eliminar esta dirección", "Dirección eliminada"],
  ["Establecer como predeterminada", "La dirección no existe."],
])("an address removed elsewhere leaves the book at «%s»", async (action, message) => {
  await open("ana");
  const molino = await card("Paseo del Molino 2050 Piso 9");
  // Taken out after its card was drawn: the screen still offers an address that the shop no longer
  // has.
  saved("ana").splice(1, 1);
  // Removal is a button and the choice of primary a radio, so the role has to follow the action.
  fireEvent.click(
    within(molino).getByRole(message === "Dirección eliminada" ? "button" : "radio", {
      name: new RegExp(action, "i"),
    }),
  );
  if (message === "Dirección eliminada") await press("Eliminar");
  await waitFor(() => expect(screen.getAllByRole("group")).toHaveLength(2));
  // Removing what is already gone counts as done, while making it primary is told as an error.
  // Either way the book loads anew and shows two.
  expect(told()).toEqual([message]);
});

test("a book that can't be had isn't an empty one", async () => {
  // Two failures in a row, each once. Without user info there is no customer id, so the first
  // retry asks for the user; then the addresses fail, and the second retry asks for those.
  sandbox.faults.add({ service: "graphql", only: "GetUserInfo", status: 500, times: 1 });
  sandbox.faults.add({ service: "proxy", only: "/addresses", status: 500, times: 1 });
  await open("bruno");
  await press("Reintentar");
  await waitFor(() => expect(told()).toEqual(["Algo salió mal"]));
  await press("Reintentar");
  await card("Calle Sierra Clara 640");
});

test.each([Routes.AddressBook, Routes.AddNewOrEditAddress])(
  "%s leads a guest to the sign-in",
  async (start) => {
    await open(undefined, start);
    // toMatchObject also compares the length of an array, so this is the one route left: neither
    // the book nor the form remains below the sign-in.
    await waitFor(() =>
      expect(navigationRef.getRootState()?.routes).toMatchObject([
        { params: { screen: Routes.AccountNavigation, params: { params: { showLoginModal: true } } } },
      ]),
    );
  },
);
