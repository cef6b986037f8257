import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";

type Navigation = ScreenProps<"AddNewCardModal" | "ConfirmPaymentOTP">["navigation"];

/** After a card has been linked: there it is. */
export function showWallet(navigation: Pick<Navigation, "popTo">) {
  navigation.popTo(Routes.Credit, { screen: Routes.ResumeNavigation, params: { screen: Routes.Resume } });
}
