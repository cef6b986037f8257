/*
 * Tests the back button and the search icon in a browser rendering of a real stack navigator. Each
 * test starts from a ready-made list of routes, presses a header button and compares the routes
 * that are open afterwards.
 */
import "@locales/i18n";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import type { ComponentProps } from "react";
import { BackButton, SearchIcon } from ".";

const Stack = createStackNavigator();
const Nothing = () => null;

/** Opens the last of the given screens, with the others below it. */
function open(names: string[], header: () => React.ReactNode) {
  // The state has no index, and a stack then puts its last route in front.
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes: names.map((name) => ({ name })) }}>
      <Stack.Navigator screenOptions={{ headerLeft: header, animation: "none" }}>
        <Stack.Screen name={Routes.Home} component={Nothing} />
        <Stack.Screen name={Routes.PLP} component={Nothing} />
        <Stack.Screen name={Routes.Search} component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

/**
 * Route names from the bottom of the stack to the top, read afresh at each call.
 */
const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
/**
 * The header is set for all screens of the stack, so more than one button can be found; the tests
 * press the last.
 */
const buttons = () => screen.queryAllByTestId("header_back");

describe("the back button", () => {
  test.each([
    ["with a screen below", [Routes.Home, Routes.PLP], {}, true],
    ["with nothing below", [Routes.Home], {}, false],
    ["forced, with nothing below", [Routes.Home], { force: true }, true],
  ])("%s", async (_, names, props: ComponentProps<typeof BackButton>, isShown) => {
    open(names, () => <BackButton {...props} />);
    // Before the navigator is ready no button is drawn, and the case that expects none would pass
    // without proving anything.
    await waitFor(() => expect(navigationRef.isReady()).toBe(true));
    expect(buttons().length > 0).toBe(isShown);
  });

  test("tells its screen, then goes back", async () => {
    // The mock returns the routes open at the moment it is called. Two names there and one
    // afterwards prove that the callback ran before the screen closed.
    const onGoBack = jest.fn(openScreens);
    open([Routes.Home, Routes.PLP], () => <BackButton onGoBack={onGoBack} />);
    fireEvent.click(buttons().at(-1) as HTMLElement);
    await waitFor(() => expect(openScreens()).toEqual([Routes.Home]));
    expect(onGoBack).toHaveReturnedWith([Routes.Home, Routes.PLP]);
  });

  // With onClick the button neither calls onGoBack nor navigates, so both routes must still be
  // open.
  test("leaves all to the screen that takes the press", () => {
    const [onClick, onGoBack] = [jest.fn(), jest.fn()];
    open([Routes.Home, Routes.PLP], () => <BackButton onClick={onClick} onGoBack={onGoBack} />);
    fireEvent.click(buttons().at(-1) as HTMLElement);
    expect(onClick).toHaveBeenCalledTimes(1);
    expect(onGoBack).not.toHaveBeenCalled();
    expect(openScreens()).toEqual([Routes.Home, Routes.PLP]);
  });
});

test("a search from the search results opens a further search", async () => {
  open([Routes.Home, Routes.Search], () => <SearchIcon />);
  fireEvent.click(screen.getAllByTestId("header_search").at(-1) as HTMLElement);
  // The second Search comes from a push; navigating to the route already in front would have
  // stayed on it.
  await waitFor(() => expect(openScreens()).toEqual([Routes.Home, Routes.Search, Routes.Search]));
  expect(navigationRef.getRootState()?.routes.at(-1)?.params).toEqual({ initFocus: true });
});
