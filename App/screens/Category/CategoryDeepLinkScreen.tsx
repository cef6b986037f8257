/*
 * Shows a spinner until a link can be resolved, then moves on. The link's params and whatever is
 * known so far of categories and banners go to `resolveShopLink`. A landing page opens on top of
 * this screen, and the other destinations take its place or go back to the list.
 */
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { useMergedCategories } from "@domain/category/useMergedCategories";
import { useHasCLPBanners } from "@domain/content/useHasCLPBanners";
import { tailwind } from "@lib/pure/tailwind";
import { CommonActions, StackActions, useIsFocused } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { Colors } from "@themes";
import { useEffect, useRef } from "react";
import { ActivityIndicator } from "react-native";
import { resolveShopLink } from "./resolveShopLink";

/** Where links to a category arrive. It gives its place to the screen that they mean. */
export function CategoryDeepLinkScreen({ navigation, route }: ScreenProps<"CategoryDeepLinkScreen">) {
  const { mergedData, isFetching } = useMergedCategories();
  const { checkHasCLPBanners, isFetched } = useHasCLPBanners();
  const isFocused = useIsFocused();
  // Holds the params object last followed to a landing page. It is compared by identity, so a new
  // link with its own object is followed again.
  const followed = useRef<typeof route.params | null>(null);

  // Without a dependency list this runs after each render, so newly loaded data gives the link
  // another try. The focus check stops it from navigating while another screen is on top.
  useEffect(() => {
    if (!isFocused) return;
    // At index 0 nothing lies below to pop to, so the list replaces this screen.
    if (followed.current === route.params) {
      // Back from the landing page that it opened.
      navigation.dispatch(
        navigation.getState().index ? StackActions.pop() : StackActions.replace(Routes.CategoryList),
      );
      return;
    }
    // `hasLandingPage` stays undefined until the banners are fetched, which tells "not known yet"
    // from "no".
    const destination = resolveShopLink(route.params, {
      tree: mergedData,
      isTreeComplete: !isFetching,
      hasLandingPage: isFetched ? checkHasCLPBanners : undefined,
    });
    if (!destination) return;
    if (destination.name === Routes.CategoryLandingScreen) {
      followed.current = route.params;
      navigation.dispatch(CommonActions.navigate(destination.name, destination.params));
    } else if (destination.name === Routes.CategoryList) {
      navigation.popTo(Routes.CategoryList);
    } else {
      navigation.dispatch(StackActions.replace(destination.name, destination.params));
    }
  });

  return (
    <ScreenView containerClassName="bg-white">
      <ActivityIndicator size="large" color={Colors.black} style={tailwind`flex-1`} />
    </ScreenView>
  );
}
