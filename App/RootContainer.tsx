import { updateRemoteLocales, useGetRemoteScreenQuery } from "@domain/content";
import { useGuestLoginMutation } from "@domain/session";
import { useMigrateWishList } from "@domain/wishlist";
import { generateUUID } from "@lib/generateUUID";
import { tailwind } from "@lib/tailwind";
import { AsyncStorageKeys, setAsyncStorageItem, storage } from "@storage";
import * as SplashScreen from "expo-splash-screen";
import { useEffect, useLayoutEffect, useState } from "react";
import { View } from "react-native";
import { AppNavigation } from "./navigation/AppNavigation";
import { loadScreens } from "./navigation/screenLoader";
import { forgetDownloads } from "./startup/forgetDownloads";
import { HomeAhead } from "./startup/HomeAhead";
import { hideStartMark } from "./startup/hideStartMark";
import { prepareEnvironment } from "./startup/prepareEnvironment";

/** The last gate: texts and environment come first, then the screens. */
export function RootContainer() {
  const [hasTexts, setHasTexts] = useState(false);
  const [hasEnvironment, setHasEnvironment] = useState(false);
  const isReady = hasTexts && hasEnvironment;
  const [isOpen, setIsOpen] = useState(false);
  const [guestLogin] = useGuestLoginMutation();
  useGetRemoteScreenQuery({ screenName: "Redirects" }); // links read the answer, which stays in the cache only while it has a reader
  useMigrateWishList();

  useLayoutEffect(() => {
    const isFirstStart = !storage.contains(AsyncStorageKeys.isGuest);
    if (isFirstStart) setAsyncStorageItem(AsyncStorageKeys.isGuest, true);
    updateRemoteLocales({
      onFinished() {
        setHasTexts(true);
        // No browser has kept them yet, and the network is idle while home is drawn.
        if (isFirstStart) loadScreens().catch(() => {});
      },
    });
  }, []);

  useEffect(() => {
    prepareEnvironment()
      .catch(() => {})
      .finally(() => setHasEnvironment(true));
  }, []);

  useLayoutEffect(() => {
    if (isReady) hideStartMark();
  }, [isReady]);

  const onReady = () => {
    SplashScreen.hide();
    setIsOpen(true);
    forgetDownloads();
    if (storage.contains(AsyncStorageKeys.userId)) return;
    // After a failure the session is opened by the first request that needs it, or when the network is back.
    guestLogin({ variables: { guestLoginId: generateUUID() } }).catch(() => {});
  };

  return (
    <View style={tailwind`flex-1 bg-white`}>
      {hasEnvironment && !isOpen && <HomeAhead />}
      {isReady && <AppNavigation onReady={onReady} />}
    </View>
  );
}
