/*
 * Decides what stands at the root of the app: the maintenance screen, an error with a retry, a
 * spinner, or the navigation with its screens. The checks run in that order, so a closed shop
 * hides the others unless the developer menu was asked for. Once the navigation is ready, it
 * records the section, tells the caller, and starts the version check. Later changes of screen
 * update the section and are passed to `followScreen`.
 */
import { ErrorInfo } from "@components/DesignSystem/ErrorInfo/ErrorInfo";
import Toast from "@components/Toast/Toast";
import { setupDeveloperMenuButtons } from "@config/development";
import { useStartupQuery } from "@domain/content/useStartupQuery";
import { tailwind } from "@lib/pure/tailwind";
import { TapGuard } from "@platform/TapGuard";
import { DefaultTheme, NavigationContainer, type NavigationState } from "@react-navigation/native";
import { linking } from "@routes/linking/linking";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { isInCreditScreen } from "@routes/session/isInCreditScreen";
import { SessionActivityContextProvider } from "@routes/session/SessionActivityContext";
import { useVersionCheck } from "@routes/update/useVersionCheck";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { Colors } from "@themes";
import { useDeferredValue, useEffect, useState } from "react";
import { ActivityIndicator } from "react-native";
import { PortalHost } from "../Components/DesignSystem/Portal/Portal";
import { MaintenanceContainer } from "../screens/Maintenance/MaintenanceContainer";
import { followScreen } from "./followScreen";
import { KitSurroundings } from "./KitSurroundings";
import { useBrowserLinks } from "./linking/useBrowserLinks";
import { OpenChargeWatcher } from "./OpenChargeWatcher";
import { areScreensHere } from "./screenLoader";
import { SessionActivityHandler } from "./session/SessionActivityHandler";
import { PrimaryStack } from "./stacks/PrimaryStack";
import { OpenWorkWatcher } from "./update/OpenWorkWatcher";
import { useIsClosed } from "./update/useIsClosed";
import { useCoveredScreens } from "./useCoveredScreens";
import { useOwnScreens } from "./useOwnScreens";
import { WaitingTap } from "./WaitingTap";

/**
 * Copies the colors as well, since a bare `colors` object would drop the default theme's others.
 */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.white2 } };

/** Stands there while the first link is resolved. */
const resolving = <ActivityIndicator size="large" color={Colors.black} style={tailwind`flex-1`} />;

/**
 * Stores whether the shopper is in the credit section, so that it can be read back after the app
 * has gone. Without a navigation state there is nothing to judge, and the stored value stays.
 */
function rememberSection(state: NavigationState | undefined) {
  if (state) setAsyncStorageItem(AsyncStorageKeys.isCredit, isInCreditScreen(state));
}

/** The root of all screens; `onReady` runs once they can be seen. */
export function AppNavigation({ onReady }: { onReady: () => void }) {
  const isClosed = useIsClosed();
  // Set from the maintenance screen to get past it while the shop is closed.
  const [isDeveloping, setIsDeveloping] = useState(false);
  const checkVersion = useVersionCheck();
  const { canStart, retry } = useBrowserLinks();
  // What nobody sees yet comes after the first frame.
  const isDrawn = useDeferredValue(true, false);
  useEffect(() => {
    if (!isClosed) setIsDeveloping(false); // the next maintenance shows again
  }, [isClosed]);
  // These hooks stand above the early returns because React needs the same hooks in the same order
  // at each render. They therefore run during maintenance too.
  useStartupQuery();
  useCoveredScreens();
  useOwnScreens();

  if (isClosed && !isDeveloping)
    return <MaintenanceContainer onDeveloperMenu={() => setIsDeveloping(true)} />;
  // `retry` is there when starting can be tried again, so it is checked before `canStart`;
  // otherwise the spinner would hide the error.
  if (retry) return <ErrorInfo onRefresh={retry} />;
  if (!canStart) return resolving;

  // The watchers and the toast are siblings of the container, so navigation hooks that need its
  // context don't work in them.
  return (
    <>
      <SessionActivityContextProvider>
        <SessionActivityHandler>
          <NavigationContainer
            ref={navigationRef}
            theme={theme}
            linking={linking}
            documentTitle={{ enabled: false }} // browsers keep titles, and some tell of cards and orders
            fallback={resolving}
            onReady={() => {
              // `onStateChange` doesn't report the initial state, so it is recorded here.
              rememberSection(navigationRef.getRootState()); // the last run may have ended elsewhere
              onReady();
              // The ref can be used from here on, as the container is ready.
              checkVersion(navigationRef);
              setupDeveloperMenuButtons();
              // Leaving the maintenance screen mounts the container anew, so this is where the
              // requested menu can first be opened.
              if (isDeveloping) navigationRef.navigate(Routes.DeveloperMenu);
            }}
            onStateChange={(state) => {
              // Runs at each change of the navigation state, so the stored section follows the
              // shopper.
              rememberSection(state);
              followScreen();
            }}
          >
            <KitSurroundings>
              <TapGuard>
                <PortalHost>
                  <PrimaryStack />
                </PortalHost>
              </TapGuard>
            </KitSurroundings>
          </NavigationContainer>
        </SessionActivityHandler>
      </SessionActivityContextProvider>
      {isDrawn && (
        <>
          {!areScreensHere() && <WaitingTap />}
          <OpenWorkWatcher />
          <OpenChargeWatcher />
          <Toast />
        </>
      )}
    </>
  );
}
