/*
 * Shows a spinner while an effect turns the route's `action` into a way and dispatches the move
 * there. The screen is only passed through.
 */
import { tailwind } from "@lib/pure/tailwind";
import { moveTo, wayOfAction } from "@routes/linking/actions";
import type { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { Colors } from "@themes";
import { useEffect } from "react";
import { ActivityIndicator, View } from "react-native";

/** Gives its place to the screen that the action names. */
export function DeepLinkAction({ navigation, route }: ScreenProps<typeof Routes.DeepLinkAction>) {
  // The params can be missing; the action is then undefined and still goes through `wayOfAction`.
  const action = route.params?.action;
  useEffect(() => navigation.dispatch(moveTo(wayOfAction(action))), [navigation, action]);

  return (
    <View style={tailwind`flex-1 items-center justify-center`}>
      <ActivityIndicator size="large" color={Colors.black} />
    </View>
  );
}
