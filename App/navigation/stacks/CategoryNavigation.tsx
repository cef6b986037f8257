/*
 * Builds the category stack, from the list through its two deeper levels to the shared product
 * screens. No initialRouteName is given, so the first child, CategoryList, opens first and its
 * place among the children matters. The two level screens work out their options from their route,
 * so their headers can differ with the params they were opened with.
 */
import {
  categoryOptions,
  defaultStackScreenOptions,
  HeaderRight,
  HeaderStyles,
  HiddenHeaderOptions,
} from "@components/Headers";
import { TwoLineTitle } from "@components/Headers/TwoLineTitle";
import { createStackNavigator } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { ScreensIn } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { backOrPush } from "../backOrPush";
import { inBoundary } from "../ScreenBoundary";
import { screen } from "../screenLoader";
import { productScreens } from "./productScreens";

const Stack = createStackNavigator<ScreensIn<"categories">>();

export function CategoryNavigation() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      screenLayout={inBoundary}
      screenOptions={{
        headerStyle: HeaderStyles.header,
        headerShadowVisible: false,
        // The header hands over the title option as props.children, so a screen only sets a plain
        // title and TwoLineTitle draws it.
        headerTitle: (props) => <TwoLineTitle {...props} />,
        headerTitleAlign: "center",
        headerTitleStyle: HeaderStyles.title,
        cardStyle: defaultStackScreenOptions.cardStyle,
      }}
      UNSTABLE_router={backOrPush}
    >
      <Stack.Screen
        name={Routes.CategoryList}
        getComponent={screen("CategoryList")}
        options={{
          title: t("commercial.tab.shop"),
          // The list is where this stack starts, so the left side stays empty instead of showing a
          // back button.
          headerLeft: () => null,
          headerRight: () => <HeaderRight showSearch showBag />,
        }}
      />
      <Stack.Screen
        name={Routes.CategoryLevelTwo}
        getComponent={screen("CategoryLevelTwo")}
        options={({ route }) => categoryOptions({ categoryRoute: route })}
      />
      <Stack.Screen
        name={Routes.CategoryDeepLinkScreen}
        getComponent={screen("CategoryDeepLinkScreen")}
        options={HiddenHeaderOptions}
      />
      <Stack.Screen
        name={Routes.CategoryLevelThree}
        getComponent={screen("CategoryLevelThree")}
        options={({ route }) => categoryOptions({ categoryRoute: route })}
      />
      {productScreens}
    </Stack.Navigator>
  );
}
