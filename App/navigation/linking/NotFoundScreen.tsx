/*
 * Draws an empty view and dispatches `goHome()` from an effect, so it is on its way out as soon as
 * it is mounted.
 */
import { tailwind } from "@lib/pure/tailwind";
import { goHome } from "@routes/linking/actions";
import type { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useEffect } from "react";
import { View } from "react-native";

/** Takes the links that lead nowhere, and goes home. */
export function NotFoundScreen({ navigation }: ScreenProps<typeof Routes.NotFoundScreen>) {
  useEffect(() => navigation.dispatch(goHome()), [navigation]);
  return <View style={tailwind`flex-1 bg-white6`} />;
}
