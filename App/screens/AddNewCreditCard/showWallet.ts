import { Routes } from "@navigation/RootNavigation";
import type { ScreenProps } from "@navigation/routeParams";

type Navigation = ScreenProps<"AddNewCardModal" | "ConfirmPaymentOTP">["navigation"];

/** After a card has been linked: there it is. */
export const showWallet = (navigation: Pick<Navigation, "popTo">) =>
  navigation.popTo(Routes.Credit, { screen: Routes.ResumeNavigation, params: { screen: Routes.Resume } });
