/*
 * Renders header options in a real stack navigator and checks what a shopper would read or press.
 * `open` mounts a container whose stack is already filled, so a test decides whether there is a
 * screen to go back to. The list and category cases look at the heading, the store-card cases at
 * the back button, and the modal cases at the route that is current after a press.
 */
import "../../../scripts/jest/spanish";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator, type StackNavigationOptions } from "@react-navigation/stack";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import {
  categoryOptions,
  creditModalStackHeaderOptions,
  creditStackHeaderOptions,
  defaultStackScreenOptions,
  PLPOptions,
} from ".";

const Stack = createStackNavigator();
const Nothing = () => null;

/** Opens the last of the given screens under that header, with the others below it. */
function open(options: StackNavigationOptions, names: string[] = [Routes.PLP]) {
  // A container reads `initialState` only when it mounts. The state has no index, so the last of
  // its routes is the one in front.
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes: names.map((name) => ({ name })) }}>
      <Stack.Navigator screenOptions={{ ...defaultStackScreenOptions, animation: "none" }}>
        <Stack.Screen name={Routes.Main} component={Nothing} />
        <Stack.Screen name={Routes.PLP} component={Nothing} options={options} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

const list = (title?: unknown) => PLPOptions({ route: { params: { title } } });
const category = (title?: unknown) => categoryOptions({ categoryRoute: { params: { title } } });

// `decodeURIComponent` by itself would throw on "50% off", since "% o" is no escape; the cases
// want that text unchanged.
test.each([
  ["escapes are decoded", list("Vestidos%20%26%20faldas"), "Vestidos & faldas"],
  ["a per cent sign is no escape", list("50% off"), "50% off"],
  ["no title", PLPOptions({ route: {} }), ""],
  ["a title that isn't a text", list(["a", "b"]), ""],
  ["escapes in a category", category("Vestidos%20%26%20faldas"), "Vestidos & faldas"],
  ["a per cent sign in a category", category("50% off"), "50% off"],
])("title of a list: %s", (_case, options, title) => {
  open(options);
  // `getByRole` throws when there is no heading, so a list without a title must still draw one,
  // with empty text.
  expect(screen.getByRole("heading").textContent).toBe(title);
});

test.each([
  ["left", { title: "", titleAlignLeft: true }],
  ["centred", { title: "" }],
])("a screen without a title has no heading that says nothing: %s", async (_case, config) => {
  open(creditStackHeaderOptions(config), [Routes.Main, Routes.PLP]);
  // Waiting for the back button proves that the header is drawn; without it, the check for no
  // heading would also pass on an empty page.
  await screen.findByTestId("credit-header-back");
  expect(screen.queryByRole("heading")).toBeNull();
});

test.each([
  ["its own text wins", { backButtonText: "Resumen", backButtonLikeBack: true }, "Resumen"],
  ["an empty text is none", { backButtonText: "", backButtonLikeBack: true }, "Atrás"],
  ["hidden", { backButtonText: "Resumen", headerBackTitleVisible: false }, ""],
])("label of a store-card screen's back button: %s", async (_case, config, label) => {
  open(creditStackHeaderOptions(config), [Routes.Main, Routes.PLP]);
  const back = await screen.findByTestId("credit-header-back");
  // The spoken label stays the same in each case, even where the visible text differs or is
  // hidden.
  expect(back.getAttribute("aria-label")).toBe("Atrás");
  // The navigator measures further, invisible copies.
  const shown = [...back.querySelectorAll("[dir]")].filter((text) => getComputedStyle(text).opacity !== "0");
  // With no visible text the join gives an empty string, which the "hidden" case expects; two
  // visible texts would be joined by a comma and fail.
  expect(shown.map((text) => text.textContent).join()).toBe(label);
});

test.each([
  ["goes back", [Routes.Main, Routes.PLP]],
  ["leads to the shop where nothing is below", [Routes.PLP]],
])("closing a modal screen %s", async (_case, names) => {
  // With `Routes.PLP` alone in the stack there is nothing to pop, so `Routes.Main` can only come
  // up by being opened.
  open(creditModalStackHeaderOptions(navigationRef), names);
  fireEvent.click(screen.getByTestId("credit-modal-header-close"));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.Main));
});
