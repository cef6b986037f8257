import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { useLogoutMutation } from "@domain/session";
import { useDebounceCallback } from "@hooks/useDebounceCallback";
import { tailwind } from "@lib/pure/tailwind";
import { alert } from "@platform/alert";
import { leaveScreen } from "@routes/leaveScreen";
import { moveTo, wayOfAction } from "@routes/linking/actions";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

/** One page tells several times where it is. */
const PAUSE = 1500;

/** The storefront's page for a new password. It leads to the account page when it is done, else to the profile. */
export function ChangePasswordWebView({ navigation, route }: ScreenProps<"ChangePasswordWebView">) {
  const { t } = useTranslation();
  const { mutate: logout } = useLogoutMutation();
  const isChanged = useRef(false);
  /** Covers the page that comes next: it is gone in a moment. */
  const [isLeaving, setLeaving] = useState(false);
  const { isCredit, backRoute } = route.params ?? {};

  const endSession = () => {
    if (!isChanged.current) return;
    isChanged.current = false;
    void logout();
    alert(t("password_change_success_title"), t("password_change_success_description"), [
      { text: t("alert_button_yes") },
    ]);
  };
  const leave = () => {
    if (!navigation.isFocused()) return;
    // No card screen stays below: "back" would show it again.
    if (isCredit) navigation.reset({ index: 0, routes: [{ name: Routes.LoginContainer }] });
    else if (backRoute) navigation.dispatch(moveTo(wayOfAction(backRoute)));
    else leaveScreen(navigation);
  };

  const finish = useDebounceCallback(() => {
    endSession();
    leave();
  }, PAUSE);
  const giveUp = useDebounceCallback(() => leaveScreen(navigation), PAUSE);

  // Whoever closes the page during the pause has a new password all the same.
  const close = useEffectEvent(endSession);
  useEffect(() => () => close(), []);

  const follow = ({ url }: { url: string }) => {
    if (url.includes("cuenta")) {
      isChanged.current = true;
      setLeaving(true);
      finish();
    }
    if (url.includes("perfil")) {
      setLeaving(true);
      giveUp();
    }
  };

  return (
    <>
      <CustomWebView urlKey="changePasswordWeb" needsSession onNavigationStateChange={follow} />
      {isLeaving && (
        <View style={tailwind`absolute inset-0 items-center justify-center bg-white`}>
          <Loader />
        </View>
      )}
    </>
  );
}
