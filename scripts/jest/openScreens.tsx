import { KitSurroundings } from "@navigation/KitSurroundings";
import { inBoundary } from "@navigation/ScreenBoundary";
import { AlertHost } from "@platform/alert";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { navigationRef } from "@routes/RootNavigation";
import type { RouteName } from "@routes/routeParams";
import { render } from "@testing-library/react";
import { type ComponentType, Fragment, type PropsWithChildren } from "react";
import { AppProviders } from "./AppProviders";
import { PhoneScreen } from "./PhoneScreen";

type Start = {
  /** What the first screen is opened with. */
  params?: object;
  /** What is open, from the lowest screen up; by default the first screen alone. */
  routes?: { name: RouteName; params?: object }[];
  Around?: ComponentType<PropsWithChildren>;
};

const Stack = createStackNavigator();
const Nothing = () => null;

/** Opens the first of the screens in the app's surroundings. The others can be gone to; null shows nothing. */
export function openScreens(
  screens: Partial<Record<RouteName, ComponentType<never> | null>>,
  { params, routes, Around = Fragment }: Start = {},
) {
  return render(
    <AppProviders>
      <Around>
        <NavigationContainer ref={navigationRef} initialState={routes && { routes }}>
          <KitSurroundings>
            <PhoneScreen>
              <Stack.Navigator screenLayout={inBoundary} screenOptions={{ animation: "none" }}>
                {Object.entries(screens).map(([name, Screen], index) => (
                  <Stack.Screen
                    key={name}
                    name={name}
                    component={(Screen ?? Nothing) as ComponentType}
                    initialParams={index === 0 ? params : undefined}
                  />
                ))}
              </Stack.Navigator>
            </PhoneScreen>
          </KitSurroundings>
        </NavigationContainer>
        <AlertHost />
      </Around>
    </AppProviders>,
  );
}
