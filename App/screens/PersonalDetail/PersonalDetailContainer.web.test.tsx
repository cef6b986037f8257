/*
 * Runs the personal-details screen against a sandboxed shop and checks what ends up in the
 * customer's stored record. Each test starts signed in with an empty query cache, alters the
 * sandbox's person directly to play another device, and works the form through its Spanish labels.
 * Covered are merging with changes made elsewhere, phone numbers, an expired session, placeholder
 * names and failed requests.
 */
import "../../../scripts/jest/spanish";
import { queryClient } from "@domain/queryClient";
import { clearStoredData, generateGetCustomerKey } from "@domain/session";
import { delay } from "@lib/pure/promises";
import { ToastHelper } from "@lib/ToastHelper";
import { Routes } from "@routes/RootNavigation";
import { fireEvent, screen, waitFor } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { PersonalDetailContainer } from "./PersonalDetailContainer";

const ANA = "abAna0001";
const RECORD = `/customers/${ANA}`;

let sandbox: Sandbox;
/**
 * Looks the person up anew at each call, so expectations see the state after a save. The `?? {}`
 * at the uses only satisfies the type.
 */
const ana = () => sandbox.world.people.all.get(ANA);
/**
 * Waits for the field to appear, so it also serves to wait until the form has opened.
 */
const field = (name: string) => screen.findByRole<HTMLInputElement>("textbox", { name });
const press = async (name: string) => fireEvent.click(await screen.findByRole("button", { name }));

// The sandbox must be there before signing in, which uses it. Clearing the cache and the storage
// first keeps one test's customer out of the next.
beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
  await signIn(sandbox);
});

const open = () => openScreens({ [Routes.PersonalDetail]: PersonalDetailContainer });

test("a copy of the record doesn't undo what was changed elsewhere, nor the phone its country's code", async () => {
  Object.assign(ana() ?? {}, { phone: "+52 5598765432" });
  const old = { customer_id: ANA, first_name: "zelvor", last_name: "user", phone_home: "55 0000 0000" };
  // Puts an outdated record into the cache before the screen opens; its name and phone differ from
  // those in the sandbox.
  queryClient.setQueryData(generateGetCustomerKey(ANA), old);
  open();
  fireEvent.change(await field("Segundo nombre"), { target: { value: "" } });
  await press("Guardar cambios");
  // The emptied second name is stored as an empty text, while the untouched name and phone keep
  // the sandbox's values.
  await waitFor(() =>
    expect(ana()).toMatchObject({ firstName: "Ana", secondName: "", phone: "+52 5598765432" }),
  );
});

test("what another device changes while the form is open stays, unless it is changed here too", async () => {
  const tell = jest.spyOn(ToastHelper, "success");
  const save = async (name: string, value: string) => {
    // Forgets the toast of the save before, or the wait below would end at once on the second
    // call.
    tell.mockClear();
    fireEvent.change(await field(name), { target: { value } });
    await press("Guardar cambios");
    await waitFor(() => expect(tell).toHaveBeenCalled());
  };
  open();
  // The form must have opened with the old record before the next line changes it, or there would
  // be no difference to merge.
  await field("Nombre");
  Object.assign(ana() ?? {}, { phone: "55 0000 0001", lastName: "Ruiz" });
  await save("Nombre", "Anita");
  expect(ana()).toMatchObject({ firstName: "Anita", lastName: "Ruiz", phone: "55 0000 0001" });

  // The form still shows "Anita", which is also the last saved value, so it counts as untouched
  // and the newer "Ana" survives. A comparison with the form's first values would send "Anita"
  // again.
  Object.assign(ana() ?? {}, { firstName: "Ana" });
  await save("Teléfono", "5500000002");
  expect(ana()).toMatchObject({ firstName: "Ana", lastName: "Ruiz", phone: "55 0000 0002" });
});

// Numbers with another country's code or an extension, which the two-four-four grouping of ten
// digits would spoil.
test.each(["+34 612 345 678", "+4520123456", "55 1234 5678 ext. 12"])(
  "a new name leaves the phone number %s as it is, until somebody types there",
  async (phone) => {
    Object.assign(ana() ?? {}, { phone });
    open();
    fireEvent.change(await field("Nombre"), { target: { value: "Anita" } });
    await press("Guardar cambios");
    await waitFor(() => expect(ana()).toMatchObject({ firstName: "Anita", phone }));

    const input = await field("Teléfono");
    expect(input.value).toBe(phone);
    // Typing does regroup: 5512345678 becomes 55 1234 5678.
    fireEvent.change(input, { target: { value: "5512345678" } });
    expect(input.value).toBe("55 1234 5678");
  },
);

test("whose session ends while the profile is saved hears of that, and of nothing else", async () => {
  // Spies on the toast library itself rather than on the helper, so messages raised by any route
  // through it are counted.
  const tell = jest.spyOn(Toast, "show");
  open();
  fireEvent.change(await field("Nombre"), { target: { value: "Anita" } });
  // The session ends only after the form has opened and been edited, so it is the save that runs
  // into it.
  sandbox.world.sessions.expireAll({ refreshTokensToo: true });
  sandbox.faults.forget();
  await press("Guardar cambios");
  await waitFor(() => expect(sandbox.faults.requests("proxy", RECORD)).toHaveLength(2));
  // Leaves time for a second, unwanted message to show up before the list of toasts is compared.
  await delay(100);
  expect(tell.mock.calls.map(([toast]) => toast.text1)).toEqual([expect.stringMatching("Tu sesión expiró")]);
});

test("an account without a name asks for one", async () => {
  Object.assign(ana() ?? {}, { firstName: "zelvor", lastName: "user" });
  open();
  // Joining both values checks in one go that the placeholder name "zelvor user" is shown as two
  // empty fields.
  expect((await field("Nombre")).value + (await field("Apellido")).value).toBe("");
  await press("Guardar cambios");
  expect(await screen.findAllByText("Por favor completa este campo")).toHaveLength(2);
  expect(ana()?.firstName).toBe("zelvor");
});

test("a record that can't be had is asked for again, and a refused change stays in the form", async () => {
  const tell = jest.spyOn(ToastHelper, "error");
  // Fails one request, so the first load shows the retry button and the retry succeeds.
  sandbox.faults.add({ service: "proxy", only: RECORD, status: 500, times: 1 });
  open();
  await press("Reintentar");
  fireEvent.change(await field("Nombre"), { target: { value: "Anita" } });

  // Has no `times`, and is lifted by `clear` below. Until then the save fails, which must give one
  // error message and leave "Anita" in the field.
  sandbox.faults.add({ service: "proxy", only: RECORD, drop: true });
  await press("Guardar cambios");
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
  expect((await field("Nombre")).value).toBe("Anita");
  sandbox.faults.clear();
  await press("Guardar cambios");
  await waitFor(() => expect(ana()?.firstName).toBe("Anita"));
});
