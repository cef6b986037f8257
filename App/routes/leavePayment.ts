import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from "@react-navigation/native";
import { Routes } from "./RootNavigation";

/** Shows the summary and forgets the payment: the payments tab begins anew at its list. */
export function leavePayment(navigation: Pick<NavigationProp<ParamListBase>, "getParent">) {
  navigation.getParent(Routes.CreditNavigation)?.dispatch((tabs) => {
    const others = tabs.routes.filter(({ name }) => name !== Routes.PaymentsNavigation);
    return CommonActions.reset({ index: 0, routes: others as PartialState<NavigationState>["routes"] });
  });
}
