/*
 * Measures how much room a screen leaves around its content, with and without a tab bar. `open`
 * mounts the screen in a real navigator, feeds it fixed insets and a tab bar height through
 * contexts, and adds up the computed paddings and margin. Remote config is shared between the
 * tests and decides about the tab bar's bump, so each test loads it before rendering.
 */
import { REMOTE_CONFIG_DEFAULT_VALUES } from "@config/remoteConfig";
import { KitSurroundings } from "@navigation/KitSurroundings";
import { remoteConfig } from "@platform/remoteConfig";
import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import { render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import ScreenView, { type ScreenViewProps } from "./ScreenView";
import { BOTTOM_TAB_BAR_SVG_HEIGHT } from "./useTabBarClearance";

/**
 * Top and bottom differ from each other and from the tab bar heights, so a wrong source shows up
 * in the result.
 */
const insets = { top: 47, left: 0, right: 0, bottom: 34 };
const Stack = createStackNavigator();

/** A screen of that name, in a tab when there is a tab bar; gives the padding around its content. */
function open(props: ScreenViewProps, { route = "Home", tabBar }: { route?: string; tabBar?: number } = {}) {
  render(
    <NavigationContainer>
      <BottomTabBarHeightContext value={tabBar}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name={route}>
            {() => (
              <SafeAreaInsetsContext value={insets}>
                <ScreenView {...props}>
                  <Text>Contenido</Text>
                </ScreenView>
              </SafeAreaInsetsContext>
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </BottomTabBarHeightContext>
    </NavigationContainer>,
    { wrapper: KitSurroundings },
  );
  // The text's parent is the safe area view, which carries both the padding for the insets and the
  // margin for the tab bar.
  const style = getComputedStyle(screen.getByText("Contenido").parentElement as HTMLElement);
  // An unset length parses to NaN and counts as 0.
  const read = (length: string) => Number.parseFloat(length) || 0;
  // Summed, because the room below may come from the inset as padding or from the tab bar as
  // margin.
  return { top: read(style.paddingTop), bottom: read(style.paddingBottom) + read(style.marginBottom) };
}

// The bump doesn't count as covered space, so 90 plus the bump gives 90. With a tab bar the bottom
// inset is dropped: 107 gives 90, not 124. On the product route the tab bar takes no room and the
// inset of 34 is back. The top is 0 throughout, as no row asks for that edge.
test.each<[string, number, ScreenViewProps, Parameters<typeof open>[1]]>([
  ["no tab bar", 0, {}, {}],
  ["no tab bar, the bottom kept clear", 34, { safeEdges: ["bottom"] }, {}],
  ["a tab bar with its bump", 90, {}, { tabBar: 90 + BOTTOM_TAB_BAR_SVG_HEIGHT }],
  ["a tab bar over the bottom kept clear", 90, { safeEdges: ["bottom"] }, { tabBar: 107 }],
  ["a tab bar that slides away", 34, { safeEdges: ["bottom"] }, { tabBar: 107, route: Routes.PDP }],
])("%s: the content ends %p above the screen's end", async (_case, bottom, props, place) => {
  // Loaded anew for each row, since the bump depends on these values.
  await remoteConfig.load(REMOTE_CONFIG_DEFAULT_VALUES, 0);
  expect(open(props, place)).toEqual({ top: 0, bottom });
});

// With the credit section switched off nothing is taken from the tab bar's height: all 90 are kept
// clear.
test("without the store card the tab bar has no bump", async () => {
  await remoteConfig.load({ ...REMOTE_CONFIG_DEFAULT_VALUES, ENABLE_CREDIT_SECTION: false }, 0);
  expect(open({}, { tabBar: 90 }).bottom).toBe(90);
});
