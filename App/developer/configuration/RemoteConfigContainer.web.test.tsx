/*
 * Works the configuration screen by typing, clicking and pressing keys, and reads the outcome from
 * the screen and from the configuration itself. The service is a mocked fetch that answers with
 * two values, after the defaults have been loaded. Overrides live in a store that the tests share,
 * so they are cleared after each one.
 */
import { clearAllOverrideRemoteConfigKeys, development } from "@config/development";
import { getRemoteConfigValue, REMOTE_CONFIG_DEFAULT_VALUES } from "@config/remoteConfig";
import { delay } from "@lib/pure/promises";
import { remoteConfig } from "@platform/remoteConfig";
import { Routes } from "@routes/RootNavigation";
import { fireEvent, screen, waitFor } from "@testing-library/react";
import { openScreens } from "../../../scripts/jest/openScreens";
import { RemoteConfigContainer } from "./RemoteConfigContainer";

async function open(search: string, { isOverriding = true } = {}) {
  const view = openScreens({ [Routes.RemoteConfig]: RemoteConfigContainer });
  // The search must leave a single row, for the later queries by role throw when they find
  // several.
  fireEvent.change(await screen.findByRole("textbox", { name: "Search" }), { target: { value: search } });
  // A click toggles and doesn't set, so this relies on the global override being off when the test
  // begins.
  if (isOverriding) fireEvent.click(screen.getByRole("switch", { name: /Global/ }));
  return view;
}

beforeAll(async () => {
  const secrets = { AIRSHIP_APP_SECRET: "5ecret", META_APP_ID: "1234" };
  // Each call gets the same Response, whose body can be read only once, so a single fetch has to
  // serve all tests.
  jest.spyOn(globalThis, "fetch").mockResolvedValue(Response.json(secrets));
  await remoteConfig.load(REMOTE_CONFIG_DEFAULT_VALUES, 0);
  await remoteConfig.fetch();
});

afterEach(clearAllOverrideRemoteConfigKeys);

test("a text is written after a pause, counts from the return key on, and goes with the undo button", async () => {
  await open("meta_app");
  const field = await screen.findByRole("textbox", { name: "Override String Value" });
  fireEvent.change(field, { target: { value: "mine" } });
  fireEvent.keyDown(field, { key: "Enter" });
  // The return key sets the flag while the text still waits for its 500 ms. The mark can therefore
  // show before the value counts, which is why the value is awaited separately.
  await screen.findByText("Overridden");
  await waitFor(() => expect(getRemoteConfigValue("META_APP_ID")).toBe("mine"));

  fireEvent.click(screen.getByRole("button", { name: "Clear META_APP_ID" }));
  await waitFor(() => expect(screen.queryByText("Overridden")).toBeNull());
  expect(field).toHaveProperty("value", "");
  expect(getRemoteConfigValue("META_APP_ID")).toBe("1234");
});

test("a number stays a number, also when its field is emptied", async () => {
  await open("recent_searches_to_show");
  const field = await screen.findByRole("textbox", { name: "Override Number Value" });
  fireEvent.click(screen.getByRole("switch", { name: /^Override/ }));
  fireEvent.change(field, { target: { value: "12" } });
  await waitFor(() => expect(getRemoteConfigValue("MAX_RECENT_SEARCHES_TO_SHOW")).toBe(12));
  fireEvent.change(field, { target: { value: "" } });
  // An emptied field is an override of 0, not a return to the default.
  await waitFor(() => expect(getRemoteConfigValue("MAX_RECENT_SEARCHES_TO_SHOW")).toBe(0));
});

test("what is no number is not stored, and stays in the field to be mended", async () => {
  await open("recent_searches_to_show");
  const field = await screen.findByRole("textbox", { name: "Override Number Value" });
  fireEvent.click(screen.getByRole("switch", { name: /^Override/ }));
  for (const text of ["12", "12 or so"]) {
    fireEvent.change(field, { target: { value: text } });
    // Longer than the pause of 500 ms, so "12" is written before the next text could replace it,
    // and "12 or so" has had its chance as well.
    await delay(600);
  }
  expect(getRemoteConfigValue("MAX_RECENT_SEARCHES_TO_SHOW")).toBe(12);
  expect(field).toHaveProperty("value", "12 or so");
});

test.each(["Clear META_APP_ID", "Clear All Override Remote Config"])(
  "%p also takes back what was typed just before",
  async (name) => {
    await open("meta_app");
    const field = await screen.findByRole("textbox", { name: "Override String Value" });
    fireEvent.change(field, { target: { value: "mine" } });
    fireEvent.click(screen.getByRole("button", { name }));
    // Outlasts the moment when the cancelled write would have run; right after the click, its
    // absence would prove nothing.
    await delay(600);
    expect(development.META_APP_ID).toBeUndefined();
    expect(screen.queryByDisplayValue("mine")).toBeNull();
  },
);

test.each([
  [true, "5ecret"],
  [false, "••••••"],
])("in a development build (%p) a secret shows as %p", async (isDevelopment, shown) => {
  const build = globalThis as { __DEV__?: boolean };
  // isSecret reads __DEV__ at each call, so it is enough to set it before the screen draws. With
  // false, the key's SECRET matches the pattern: the value is masked and the copy button goes.
  build.__DEV__ = isDevelopment;
  await open("app_secret", { isOverriding: false });
  expect(screen.getByText(/^Remote Config Value/).textContent).toBe(`Remote Config Value: ${shown}`);
  expect(Boolean(screen.queryByRole("button", { name: /^Copy/ }))).toBe(isDevelopment);
  build.__DEV__ = true;
});
