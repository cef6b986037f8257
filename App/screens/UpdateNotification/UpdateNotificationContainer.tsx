/*
 * Shows what the latest version brings, with a button to the store and two ways past it. The
 * version check gives the version and the store's address, and the version then picks its notes
 * out of the remote configuration. Either answer may still be missing while the screen is drawn.
 * The close button and the link for later both end in leave. The buttons at the bottom float above
 * the scroll view, so their measured height comes back as its bottom margin.
 */
import { Button, Text } from "@components/DesignSystem";
import { HeaderPressable } from "@components/DesignSystem/HeaderButton/HeaderPressable";
import { KeyboardAwareFloatingBottomView } from "@components/DesignSystem/KeyboardAwareFloatingBottomView/KeyboardAwareFloatingBottomView";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { getVersionDetails, hasTexts, useUpdateNotificationScreenRemote } from "@domain/content";
import { useLayout } from "@hooks";
import { useOnItsSide } from "@hooks/useOnItsSide";
import { openUrl } from "@lib/links/openUrl";
import { tailwind } from "@lib/pure/tailwind";
import { TestIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { type NavigationProp, StackActions, useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { useNeedUpdate } from "@routes/update/useNeedUpdate";
import { Colors, Icons } from "@themes";
import { Spacing, TailwindColors } from "@themes/tailwind";
import { Image } from "expo-image";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ReleaseNoteItem } from "./ReleaseNoteItem";
import { UpdateNotificationDebugOverlay } from "./UpdateNotificationDebugOverlay";

/**
 * One width for the configured picture and the built-in icon, so the upgrade badge has the same
 * corner to sit on.
 */
const LOGO = Spacing[36];
/**
 * Parameters for Routes.Main. They name the navigator inside it and then the screen inside that
 * one, so replacing this screen ends at Home.
 */
const home = { screen: Routes.HomeNavigation, params: { screen: Routes.Home } };

/** Tells what the newest version brings, and leads to the app store. */
export function UpdateNotificationContainer() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<object>>();
  // The content's top padding and the close button's position use the same sum, top + Spacing[6],
  // so both start at the same height below the status bar.
  const { top, bottom } = useSafeAreaInsets();
  // On its side, the logo stands beside the notes and the two buttons beside each other; upright,
  // they are stacked.
  const isOnItsSide = useOnItsSide();
  // onLayout belongs to the floating view with the buttons. Its height and the bottom inset
  // together make the scroll view's margin; without them the last notes would lie behind the
  // buttons.
  const { onLayout, height: actionsHeight } = useLayout();
  const { configuration } = useUpdateNotificationScreenRemote();
  // Until the check has answered, or when it brings no storeUrl, a press on the update button does
  // nothing.
  const { data: update } = useNeedUpdate();
  // While this is undefined, the version line and the notes are left out, but the title and both
  // ways past the screen are there from the start.
  const latestVersion = update?.latestVersion;
  // Several gaps end in the same empty list. Without a version the && stops before the lookup, the
  // || turns its falsy result into {}, and the default then fills in []. The same happens when the
  // lookup finds nothing for the version or its details have no releaseNotes.
  const { releaseNotes = [] } = (latestVersion && getVersionDetails(configuration, latestVersion)) || {};

  // Opened as the first screen, there is nothing to go back to. Replacing it, rather than
  // navigating on, keeps a later step back from leading here again.
  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.dispatch(StackActions.replace(Routes.Main, home));
  };

  return (
    <ScreenView
      containerClassName="bg-background"
      statusBarBackgroundColor={TailwindColors.background}
      navigationBarBackgroundColor={TailwindColors.background}
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={{ marginBottom: actionsHeight + bottom }}
        contentContainerStyle={tailwind.style(
          "items-center px-6 pb-6",
          isOnItsSide && "flex-row items-start justify-center gap-12",
          { paddingTop: top + Spacing[6] },
        )}
      >
        <View style={tailwind`items-center`}>
          <View>
            {configuration?.logo ? (
              <Image source={configuration.logo} contentFit="contain" style={{ width: LOGO, height: LOGO }} />
            ) : (
              <Icons.App width={LOGO} />
            )}
            <View style={tailwind`absolute -bottom-2 -right-2 rounded-full bg-background`}>
              <Icons.Upgrade width={Spacing[8]} />
            </View>
          </View>
          {latestVersion && <Text className="mt-6 text-center text-xs text-gray17">V{latestVersion}</Text>}
          <Text role="heading" className="mt-2 text-center text-lg uppercase text-onBackground">
            {t("updateScreen.title")}
          </Text>
        </View>
        <View style={tailwind.style("gap-6", isOnItsSide ? "w-72" : "mt-8 w-full max-w-[480px]")}>
          {releaseNotes.filter(hasTexts).map((note) => (
            <ReleaseNoteItem key={note.title || note.description} item={note} />
          ))}
        </View>
      </ScrollView>

      <HeaderPressable
        accessibilityLabel={t("_close")}
        {...testProperties(TestIds.updateScreenCloseButton)}
        onPress={leave}
        style={{ position: "absolute", right: Spacing[6], top: top + Spacing[6] }}
      >
        <Icons.CloseSmall width={Spacing[8]} color={Colors.black} />
      </HeaderPressable>

      <KeyboardAwareFloatingBottomView
        onLayout={onLayout}
        className={`mx-4 items-center justify-center gap-4 py-4 ${isOnItsSide ? "flex-row gap-8 py-2" : ""}`}
      >
        <Button
          title={t("update")}
          variant="secondary"
          containerClassName={isOnItsSide ? "w-72" : "w-full max-w-[528px]"}
          onPress={() => update?.storeUrl && openUrl(update.storeUrl)}
          testID={TestIds.updateScreenUpdateButton}
        />
        <HeaderPressable
          {...testProperties(TestIds.updateScreenSkipButton)}
          onPress={leave}
          style={tailwind`border-b border-gray17`}
        >
          <Text className="text-sm text-gray17">{t("updateScreen.updateLater")}</Text>
        </HeaderPressable>
      </KeyboardAwareFloatingBottomView>

      <UpdateNotificationDebugOverlay {...update} cmsConfiguration={configuration} />
    </ScreenView>
  );
}
