/*
 * Turns header settings into options for the stack navigator. Small option sets for the flat look,
 * the back button and the room at each side are spread together, and later ones override earlier
 * ones, so their order matters. There are variants for ordinary store-card screens, full-screen
 * modals, web views and screens with a cancel action.
 */
import i18n from "@locales/i18n";
import {
  CommonActions,
  type NavigationAction,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
} from "@react-navigation/native";
import type { StackNavigationOptions } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import { Colors, Metrics } from "@themes";
import { useTranslation } from "react-i18next";
import { CreditHeaderRightButtons } from "../DesignSystem/HeaderButton/CreditHeaderRightButtons";
import type { HeaderButtonProps } from "../DesignSystem/HeaderButton/HeaderButton";
import { CloseButton, TextAction } from "./HeaderElements";
import { HeaderStyles } from "./HeaderStyles";
import { chevron, navigatorBackButton } from "./NavigatorBackButton";
import { TitleIfAny } from "./TitleIfAny";
import { TwoLineTitle } from "./TwoLineTitle";

export type CreditHeaderConfig = {
  title?: string;
  /** Still heard by screen readers. */
  hideTitle?: boolean;
  /**
   * Also picks the component: a title at the left is the navigator's own, a centred one may take
   * two lines.
   */
  titleAlignLeft?: boolean;
  backButtonText?: string;
  /** Labels the back button "Back" where it has no `backButtonText`; otherwise the navigator finds a label. */
  backButtonLikeBack?: boolean;
  /**
   * The room at the right is reserved even when there are none.
   */
  rightButtons?: readonly HeaderButtonProps[];
  hideBackButton?: boolean;
  /**
   * Only an explicit false hides the word beside the arrow; left out, it counts as visible.
   */
  headerBackTitleVisible?: boolean;
};

const flat: StackNavigationOptions = { headerTintColor: Colors.black, headerShadowVisible: false };

const withBackButton: StackNavigationOptions = {
  headerLeft: navigatorBackButton,
  headerLeftContainerStyle: { minWidth: Metrics.headerLeftWidth }, // else a long centred title covers it
  headerBackImage: chevron,
};

/** Leaves its place to the title too, where the header had one before. */
const withoutBackButton: StackNavigationOptions = {
  // It must be a function that gives null: with undefined the navigator would draw its own back
  // button.
  headerLeft: () => null,
  headerLeftContainerStyle: undefined,
};

/** Without the word beside it: that room is the title's. */
const arrowAlone: StackNavigationOptions = { headerLeftContainerStyle: { minWidth: 48 } };

/** A long title gives way to the buttons. */
const besideButtons: StackNavigationOptions = {
  headerTitleContainerStyle: { flexShrink: 1 },
  headerRightContainerStyle: { minWidth: Metrics.headerRightWidth.twoButtons },
};

/**
 * An empty list is treated like none. The key is still set, to undefined, so buttons from options
 * spread earlier are removed.
 */
export const creditStackHeaderRightButtonsContainer = (
  buttons?: readonly HeaderButtonProps[],
): StackNavigationOptions => ({
  headerRight: buttons?.length ? () => <CreditHeaderRightButtons buttons={buttons} /> : undefined,
});

/**
 * The arrow's narrow room comes after the back button's options because it replaces their
 * minWidth. A hidden title such as "Card" stays as transparent text; with hideTitle and no title
 * the text is "", for which no heading is made. The back label is translated when this is called,
 * so options built earlier keep their language.
 */
export const creditStackHeaderOptions = (config: CreditHeaderConfig): StackNavigationOptions => ({
  ...flat,
  ...besideButtons,
  ...(config.hideBackButton ? withoutBackButton : withBackButton),
  ...(!config.hideBackButton && config.headerBackTitleVisible === false && arrowAlone),
  ...creditStackHeaderRightButtonsContainer(config.rightButtons),
  title: config.title ?? (config.hideTitle ? "" : undefined), // else screen readers hear the route's name
  headerTitle: config.titleAlignLeft ? TitleIfAny : TwoLineTitle,
  headerTitleAlign: config.titleAlignLeft ? "left" : "center",
  headerTitleStyle: config.hideTitle ? { color: Colors.transparent } : HeaderStyles.creditHeaderTitle,
  headerBackTitle:
    config.backButtonText || (config.backButtonLikeBack ? i18n.t("credit.header.back") : undefined),
  headerBackTitleStyle: HeaderStyles.creditHeaderBackTitle,
  headerBackButtonDisplayMode: config.headerBackTitleVisible === false ? "minimal" : "default",
  headerBackTestID: "credit-header-back",
});

type Navigation = Pick<NavigationProp<ParamListBase>, "canGoBack" | "goBack"> & {
  dispatch(action: NavigationAction): void;
};

/** For what covers the whole screen and is closed at the right. */
export const creditModalStackHeaderOptions = (navigation: Navigation): StackNavigationOptions => {
  // A modal that is the first screen has nothing below it to go back to, and closing it then leads
  // to Main.
  const close = () =>
    navigation.canGoBack() ? navigation.goBack() : navigation.dispatch(CommonActions.navigate(Routes.Main));
  return {
    ...flat,
    presentation: "modal",
    headerTransparent: false,
    title: "",
    headerTitle: TwoLineTitle,
    headerTitleAlign: "left",
    headerTitleStyle: [HeaderStyles.creditHeaderTitle, { textAlign: "left" }],
    // Null keeps the navigator's back button away, leaving the close button as the header's only
    // one.
    headerLeft: () => null,
    headerRight: () => <CloseButton testId="credit-modal-header-close" onPress={close} />,
  };
};

/**
 * Shared by title and back label, so that both look alike; the title adds upper case.
 */
const webViewText = {
  ...HeaderStyles.creditHeaderBackTitle,
  color: "#181818",
  letterSpacing: 0,
  paddingTop: 2,
};

/**
 * Being a function, it looks up the back label at each call; a constant would keep the language of
 * the moment it was loaded.
 */
export const creditWebViewHeaderOptions = (): StackNavigationOptions => ({
  ...flat,
  ...besideButtons,
  ...withBackButton,
  title: "",
  headerTitle: TitleIfAny,
  headerTitleAlign: "center",
  headerTitleStyle: { ...webViewText, textTransform: "uppercase" },
  headerBackTitle: i18n.t("credit.header.back"),
  headerBackTitleStyle: webViewText,
  headerBackButtonDisplayMode: "default",
  headerBackTestID: "credit-header-web-view-back",
});

/**
 * A component of its own, because the options below are a constant and hooks work only while
 * something is rendered.
 */
function CancelAction() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <TextAction
      title={t("credit.payment.cancel")}
      tintColor={Colors.black}
      onClick={() => navigation.goBack()}
    />
  );
}

export const CancelHeaderOptions: StackNavigationOptions = {
  // Takes the back button's place; pressing it goes back one screen.
  headerLeft: () => <CancelAction />,
  headerStyle: { ...HeaderStyles.header, borderBottomWidth: 1, borderBottomColor: Colors.white6 },
};
