import { CommonActions } from "@react-navigation/native";
import { navigationRef } from "@routes/RootNavigation";
import type { RouteName } from "@routes/routeParams";
import { act } from "@testing-library/react";

/** Goes to any screen, also to those that the app's own code finds from within their tabs alone. */
export const navigate = (name: RouteName, params?: object) =>
  act(() => navigationRef.dispatch(CommonActions.navigate(name, params)));
