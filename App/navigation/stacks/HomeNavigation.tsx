/*
 * Puts the promotions page at the start of the home stack, with the shared product screens to open
 * above it. PromotionsContainer is imported directly and so loads with this module; the arrow
 * around it is needed because getComponent takes a getter.
 */
import { defaultStackScreenOptions, HomeOptions } from "@components/Headers";
import { createStackNavigator } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { ScreensIn } from "@routes/routeParams";
import { PromotionsContainer } from "@screens/Home/PromotionsContainer";
import { backOrPush } from "../backOrPush";
import { inBoundary } from "../ScreenBoundary";
import { productScreens } from "./productScreens";

const Stack = createStackNavigator<ScreensIn<"home">>();

export const HomeNavigation = () => (
  <Stack.Navigator
    screenLayout={inBoundary}
    initialRouteName={Routes.Home}
    screenOptions={defaultStackScreenOptions}
    UNSTABLE_router={backOrPush}
  >
    <Stack.Screen name={Routes.Home} getComponent={() => PromotionsContainer} options={HomeOptions} />
    {productScreens}
  </Stack.Navigator>
);
