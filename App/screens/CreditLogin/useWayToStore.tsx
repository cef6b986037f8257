/*
 * Gives the sign-in screen its header and takes over the Android back key while that screen is in
 * front. Both ways back dispatch the same goHome action, so they can't drift apart.
 */
import { CreditHeaderRightButtons } from "@components/DesignSystem/HeaderButton/CreditHeaderRightButtons";
import { HeaderStyles } from "@components/Headers";
import { BackButton } from "@components/Headers/HeaderElements";
import { platformOS } from "@lib/utils/platformOS";
import { useFocusEffect } from "@react-navigation/native";
import { goHome } from "@routes/linking/actions";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useCallback, useLayoutEffect } from "react";
import { useTranslation } from "react-i18next";
import { BackHandler } from "react-native";

/** "Back", in the header as on the phone, always leads to the shop: nothing needs to lie below. */
export function useWayToStore(navigation: ScreenProps<"LoginContainer">["navigation"]) {
  const { t } = useTranslation();
  const text = t("credit.backToStore");

  // A layout effect sets the header before the screen is painted; it runs again when the
  // translated text changes.
  useLayoutEffect(() => {
    const openHelp = () => navigation.navigate(Routes.Help);
    navigation.setOptions({
      headerStyle: HeaderStyles.header,
      headerLeft: () => <BackButton force text={text} onClick={() => navigation.dispatch(goHome())} />,
      headerRight: () => (
        <CreditHeaderRightButtons
          buttons={[{ variant: "help", testId: "credit-header-help", onPress: openHelp }]}
        />
      ),
    });
  }, [navigation, text]);

  // The stable callback keeps the listener from being renewed on each render.
  useFocusEffect(
    useCallback(() => {
      if (!platformOS.isAndroid) return;
      const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
        navigation.dispatch(goHome());
        // True marks the press as handled, so the default back step doesn't follow.
        return true;
      });
      // Runs on losing focus, which leaves the key to the screen above.
      return () => subscription.remove();
    }, [navigation]),
  );
}
