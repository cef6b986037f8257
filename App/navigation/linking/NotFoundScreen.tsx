import { tailwind } from "@lib/tailwind";
import { useEffect } from "react";
import { View } from "react-native";
import type { Routes } from "../RootNavigation";
import type { ScreenProps } from "../routeParams";
import { goHome } from "./actions";

/** Takes the links that lead nowhere, and goes home. */
export function NotFoundScreen({ navigation }: ScreenProps<typeof Routes.NotFoundScreen>) {
  useEffect(() => navigation.dispatch(goHome()), [navigation]);
  return <View style={tailwind`flex-1 bg-white6`} />;
}
