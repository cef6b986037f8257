import { createStackNavigator } from "@react-navigation/stack";
import { PromotionsContainer } from "@screens/Home/PromotionsContainer";
import { backOrPush } from "../backOrPush";
import { defaultStackScreenOptions, HomeOptions } from "../headers";
import { Routes } from "../RootNavigation";
import type { HomeParams } from "../routeParams";
import { inBoundary } from "../ScreenBoundary";
import { productScreens } from "./productScreens";

const Stack = createStackNavigator<HomeParams>();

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
