/*
 * Builds the title and right-hand buttons of the store-card headers as plain data, which
 * creditStackHeaderOptions turns into navigator options. Screens pass in their navigation, and
 * each button keeps a handler that dispatches to a route.
 */
import { CommonActions, type NavigationProp, type ParamListBase } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { HeaderButtonProps } from "../DesignSystem/HeaderButton/HeaderButton";
import type { CreditHeaderConfig } from "./creditHeaderOptions";

type ScreenProps = { navigation: Pick<NavigationProp<ParamListBase>, "dispatch"> };

/**
 * Returns the handler without running it. Only dispatch is used, so the props of any navigator
 * will do.
 */
const opens =
  ({ navigation }: ScreenProps, route: string) =>
  () =>
    navigation.dispatch(CommonActions.navigate(route));

/**
 * The first call picks the help icon's variant, the second takes the screen. Titles stand at the
 * left unless the caller says otherwise.
 */
const rootConfig =
  (help: "help" | "help-solid") =>
  (props: ScreenProps, titleAlignLeft = true, title?: string): CreditHeaderConfig => ({
    title,
    titleAlignLeft,
    rightButtons: [
      { variant: help, testId: "credit-header-help", onPress: opens(props, Routes.Help) },
      {
        variant: "notification",
        testId: "credit-header-notification",
        onPress: opens(props, Routes.Notifications),
      },
    ],
  });

export const creditRootConfig = rootConfig("help");

/** For the help screen itself. */
export const creditHelpConfig = rootConfig("help-solid");

/**
 * A title given here isn't seen but is still read out, since hideTitle only makes it transparent.
 */
export const creditAccountRootConfig = (props: ScreenProps, title?: string): CreditHeaderConfig => ({
  title,
  hideTitle: true,
  hideBackButton: true,
  rightButtons: [
    { variant: "settings", testId: "account-header-settings-btn", onPress: opens(props, Routes.Settings) },
  ],
});

export function creditNotificationRightButtonsConfig(
  hasEntries: boolean,
  isEditing: boolean,
  onEdit: () => void,
  onCancel: () => void,
): HeaderButtonProps[] {
  // With no entries there is nothing to edit, so the button goes, even while editing.
  if (!hasEntries) return [];
  // The variant also ends the test id: while editing it is
  // "credit-notification-header-cancel-text".
  const variant = isEditing ? "cancel-text" : "edit-text";
  return [
    { variant, testId: `credit-notification-header-${variant}`, onPress: isEditing ? onCancel : onEdit },
  ];
}
