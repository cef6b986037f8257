/*
 * Draws the developers' menu: a scrolling list of rows that switch language, servers and preview
 * mode, start single jobs or lead to other screens, with the identifiers of the running app at the
 * end. The rows for language and environment open their sheets through refs, and each sheet gets
 * the current value and hands the choice back through onSave. The values shown come from i18n and
 * the storage hooks, while the work behind most rows lies in functions imported from elsewhere.
 * Both sheets stand beside the scroll view, not in it.
 */
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { Toggle } from "@components/DesignSystem/Toggle/Toggle";
import { CMSAppEnvironments } from "@config/appConfig";
import { useNukeWishlistMutation } from "@domain/wishlist";
import { useCodePushManualSync } from "@hooks/useCodePushManualSync";
import { ToastHelper } from "@lib/ToastHelper";
import { setDateLanguage } from "@locales/dateLanguage";
import { currentVersion } from "@platform/appVersion";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useSessionActivityTimeoutRef } from "@routes/session/SessionActivityContext";
import {
  AsyncStorageKeys,
  ConfigurationStorageKeys,
  useActiveEnvironment,
  useAsyncStorageString,
  useConfigurationBoolean,
  useConfigurationString,
  useSupportedLanguages,
} from "@storage";
import { nativeBuildVersion } from "expo-application";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView } from "react-native";
import { toggleStoryCatalogue } from "../stories/storyCatalogue";
import { clearCache } from "./clearCache";
import { EnvironmentSheet } from "./EnvironmentSheet";
import { IdentityRow } from "./IdentityRow";
import { LanguageSheet } from "./LanguageSheet";
import { MenuRow } from "./MenuRow";
import { selectEnvironment, toggleMockGraphql } from "./switchServers";
import { useMockAppetize } from "./useMockAppetize";

/**
 * The sheet offers these in this order. The row itself prints what the storage hook returns, so an
 * environment outside this list would still be shown there.
 */
const envOptions = [
  CMSAppEnvironments.staging_marvosa,
  CMSAppEnvironments.staging_marvosastage,
  CMSAppEnvironments.staging_development,
  CMSAppEnvironments.production_marvosa,
];

export function DeveloperMenuContainer({ navigation }: ScreenProps<"DeveloperMenu">) {
  const { t, i18n } = useTranslation();
  // i18next has no language until it is initialised; the empty string keeps toUpperCase in the row
  // from throwing.
  const language = i18n.language ?? "";
  // The sheets keep their own open state, and the rows only call open on these handles. While a
  // sheet isn't mounted the optional call does nothing.
  const languageSheet = useRef<PageSheetHandle>(null);
  const environmentSheet = useRef<PageSheetHandle>(null);
  const [languages] = useSupportedLanguages();
  // A new choice does more than change this value: selectEnvironment also reconfigures two clients
  // and clears the caches, which restarts the app about five seconds later.
  const [environment] = useActiveEnvironment();
  // The default covers a flag that was never stored, so the toggle is always either on or off.
  // Switching it clears the caches and restarts the app too.
  const [isMocked = false] = useConfigurationBoolean(ConfigurationStorageKeys.IsMockedGraphqlUrl);
  // Unlike the two server choices, this toggle neither clears the caches nor restarts the app.
  const { isAppetize, toggleAppetize } = useMockAppetize();
  const checkForUpdate = useCodePushManualSync();
  // Its isPending disables the row below, so a second press can't start another run while one is
  // under way. A failure ends in a toast with the error's message.
  const nukeWishlist = useNukeWishlistMutation();

  // Texts and dates take their language from separate settings, so both have to be told. Dates
  // come first, because changeLanguage makes the components that use useTranslation draw again.
  // Nobody waits for its promise.
  const onSelectLanguage = (code: string) => {
    setDateLanguage(code);
    void i18n.changeLanguage(code);
  };

  return (
    <ScreenView>
      <ScrollView>
        <MenuRow title={t("devMenu.language")} onPress={() => languageSheet.current?.open()}>
          <Text>{language.toUpperCase()}</Text>
        </MenuRow>
        <MenuRow title={t("devMenu.mockAppetize")}>
          <Toggle
            aria-label={t("devMenu.mockAppetize")}
            isEnabled={isAppetize}
            onSwitch={toggleAppetize}
            containerClassName="self-center"
          />
        </MenuRow>
        <MenuRow title="Mock GraphQL">
          <Toggle
            aria-label="Mock GraphQL"
            isEnabled={isMocked}
            onSwitch={toggleMockGraphql}
            containerClassName="self-center"
          />
        </MenuRow>
        <MenuRow title={t("devMenu.cmsEnvironment")} onPress={() => environmentSheet.current?.open()}>
          <Text className="shrink text-right">{environment.toUpperCase()}</Text>
        </MenuRow>
        <MenuRow title={t("devMenu.clearCache")} onPress={clearCache} />
        <MenuRow isLink title="Check for an over-the-air update" onPress={checkForUpdate} />
        <MenuRow isLink title="Component Stories" onPress={toggleStoryCatalogue} />
        <MenuRow isLink title="Linking Samples" onPress={() => navigation.navigate(Routes.LinkingSamples)} />
        <MenuRow isLink title="Remote Config" onPress={() => navigation.navigate(Routes.RemoteConfig)} />
        <MenuRow title="Development Config" onPress={() => navigation.navigate(Routes.DevelopmentConfig)} />
        <MenuRow
          isLink
          title="Nuke Wishlist"
          note="This will remove all the favorites in the wishlist without deleting the wishlist."
          disabled={nukeWishlist.isPending}
          onPress={() =>
            nukeWishlist.mutate(undefined, { onError: (error) => ToastHelper.error(error.message) })
          }
        />
        <Identity />
      </ScrollView>
      <LanguageSheet ref={languageSheet} languages={languages} value={language} onSave={onSelectLanguage} />
      <EnvironmentSheet
        ref={environmentSheet}
        environments={envOptions}
        value={environment}
        onSave={selectEnvironment}
      />
    </ScreenView>
  );
}

/** Who runs which app: what a tester adds to a report. */
function Identity() {
  // Each of these three may be undefined, for instance before a customer has logged in;
  // IdentityRow then prints "none".
  const [channelId] = useConfigurationString(ConfigurationStorageKeys.AirshipChannelId);
  const [userId] = useAsyncStorageString(AsyncStorageKeys.userId);
  const [customerId] = useAsyncStorageString(AsyncStorageKeys.customerId);
  // A change of a ref causes no redraw, so the row shows ON or OFF as it stood when this component
  // last rendered.
  const inactivityTimeout = useSessionActivityTimeoutRef();
  return (
    <>
      <MenuRow title={`App build: ${currentVersion} (${nativeBuildVersion ?? "web"})`} />
      <IdentityRow label="Airship Channel Id" value={channelId} />
      <IdentityRow label="User ID" value={userId} />
      <IdentityRow label="Customer ID" value={customerId} />
      <MenuRow title={`User inactivity counter: ${inactivityTimeout.current ? "ON" : "OFF"}`} />
    </>
  );
}
