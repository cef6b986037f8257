/*
 * Puts the app together: it waits for configuration, early answers and fonts, then draws the root
 * container inside the providers it depends on. The start-up hooks and effects belong to App
 * itself, so they run while the screen is still empty. Error handling and the store wrap the
 * waiting part as well, whereas analytics, domain data and layout providers are mounted only once
 * all three conditions hold. Delivered modules do not hold back the first drawing; they are passed
 * on in whatever state they are.
 */
import { analyticsEvents } from "@analytics";
import { AnalyticsProvider } from "@analytics/AnalyticsProvider";
import { useLoadRemoteConfig } from "@config/remoteConfig";
import { RemoteProvider } from "@delivered/RemoteProvider";
import { StoryCatalogueToggle } from "@developer/stories/StoryCatalogueToggle";
import { getComponent } from "@domain/content/deliveredComponents";
import { DomainProvider } from "@domain/DomainProvider";
import { ActionSheetProvider } from "@expo/react-native-action-sheet";
import { useCodePush } from "@hooks/useCodePush";
import { generateUUID } from "@lib/pure/generateUUID";
import { tailwind, useDeviceContext } from "@lib/pure/tailwind";
import { setDateLanguage } from "@locales/dateLanguage";
import i18n from "@locales/i18n";
import { AlertHost } from "@platform/alert";
import { useFonts } from "@platform/fonts";
import { GestureRoot } from "@platform/GestureRoot";
import { KeyboardProvider } from "@platform/keyboard";
import { windowMetrics } from "@platform/windowMetrics";
import { AsyncStorageKeys, getAsyncStorageItem, setAsyncStorageItem } from "@storage";
import { Suspense, useEffect } from "react";
import { AppState } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider as StoreProvider } from "react-redux";
import { store } from "./legacyState";
import { RootContainer } from "./RootContainer";
import { useAnswersAhead } from "./startup/askAhead";
import { resetCache, shouldForceResetCache } from "./startup/cacheReset";
import { useModules } from "./startup/delivered/useModules";
import { ProductErrorBoundary } from "./startup/ProductErrorBoundary";
import { ServerErrorHandler } from "./startup/ServerErrorHandler";
import { useMeta } from "./startup/useMeta";

/** Nothing is drawn, and the splash screen stays, until all that the first screen needs is there. */
export function App() {
  // Two separate signals: isReady helps to decide when to draw, while isConfigured is handed to
  // the hooks below. Those are called on each render whatever its value, since hooks may not be
  // called conditionally.
  const { isReady, isConfigured } = useLoadRemoteConfig();
  const hasAnswers = useAnswersAhead();
  const hasFonts = useFonts();
  const modules = useModules();
  useDeviceContext();
  useCodePush(isConfigured);
  useMeta(isConfigured);

  useEffect(() => {
    // Created only when none is stored, so later starts keep the same identifier.
    if (!getAsyncStorageItem(AsyncStorageKeys.userUUID)) {
      setAsyncStorageItem(AsyncStorageKeys.userUUID, generateUUID());
    }
    // Read once, when App mounts; this effect does not follow a later change of language.
    setDateLanguage(i18n.language);
  }, []);

  useEffect(() => {
    // Fires on changes of state, so the check is made when the app comes back to the foreground,
    // not when App mounts.
    const subscription = AppState.addEventListener("change", (state) => {
      // The state is tested first, so going to the background does not even ask whether a reset is
      // due. The reset is not awaited.
      if (state === "active" && shouldForceResetCache()) void resetCache();
    });
    // Without this, a remounted App would leave the old listener behind and could reset twice.
    return () => subscription.remove();
  }, []);

  // The order of nesting matters: a component can use only the contexts above it. Suspense has no
  // fallback, so anything that suspends below it leaves this part empty. AlertHost stands beside
  // RemoteProvider, after it, and so does not have the contexts of delivered modules or action
  // sheets.
  return (
    <ServerErrorHandler>
      <StoreProvider store={store}>
        <ProductErrorBoundary>
          <Suspense>
            {isReady && hasAnswers && hasFonts && (
              <AnalyticsProvider analytics={analyticsEvents}>
                <DomainProvider>
                  <SafeAreaProvider initialMetrics={windowMetrics}>
                    <GestureRoot style={tailwind`flex-1 bg-white`}>
                      <KeyboardProvider>
                        <RemoteProvider {...modules} componentResolver={getComponent}>
                          <ActionSheetProvider>
                            <StoryCatalogueToggle>
                              <RootContainer />
                            </StoryCatalogueToggle>
                          </ActionSheetProvider>
                        </RemoteProvider>
                        <AlertHost />
                      </KeyboardProvider>
                    </GestureRoot>
                  </SafeAreaProvider>
                </DomainProvider>
              </AnalyticsProvider>
            )}
          </Suspense>
        </ProductErrorBoundary>
      </StoreProvider>
    </ServerErrorHandler>
  );
}
