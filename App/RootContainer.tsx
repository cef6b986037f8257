import { useGetRemoteScreenQuery } from "@domain/content";
import { useGuestLoginMutation } from "@domain/session";
import { useMigrateWishList } from "@domain/wishlist";
import { generateUUID } from "@lib/pure/generateUUID";
import { tailwind } from "@lib/pure/tailwind";
import { AsyncStorageKeys, storage } from "@storage";
import * as SplashScreen from "expo-splash-screen";
import { useLayoutEffect } from "react";
import { View } from "react-native";
import { AppNavigation } from "./navigation/AppNavigation";
import { forgetDownloads } from "./startup/forgetDownloads";
import { hideStartMark } from "./startup/hideStartMark";

/** The screens, and what belongs to a start once they are there. */
export function RootContainer() {
  const [guestLogin] = useGuestLoginMutation();
  useGetRemoteScreenQuery({ screenName: "Redirects" }); // links read the answer, which stays in the cache only while it has a reader
  useMigrateWishList();

  useLayoutEffect(hideStartMark, []);

  const onReady = () => {
    SplashScreen.hide();
    forgetDownloads();
    if (storage.contains(AsyncStorageKeys.userId)) return;
    // After a failure the session is opened by the first request that needs it, or when the network is back.
    guestLogin({ variables: { guestLoginId: generateUUID() } }).catch(() => {});
  };

  return (
    <View style={tailwind`flex-1 bg-white`}>
      <AppNavigation onReady={onReady} />
    </View>
  );
}
