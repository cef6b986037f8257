import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import Toast from "react-native-toast-message";

type Navigation = ScreenProps<"AddNewCardModal" | "ConfirmPaymentOTP">["navigation"];

/** After a card has been linked: there it is. */
export function showWallet(navigation: Pick<Navigation, "popTo">) {
  Toast.hide(); // the failure of an earlier try must not stand over it
  navigation.popTo(Routes.Credit, { screen: Routes.ResumeNavigation, params: { screen: Routes.Resume } });
}
