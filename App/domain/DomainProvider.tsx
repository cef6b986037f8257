import { focusManager, onlineManager } from "@tanstack/react-query";
import { PersistQueryClientProvider } from "@tanstack/react-query-persist-client";
import { addNetworkStateListener } from "expo-network";
import { type PropsWithChildren, useEffect } from "react";
import { AppState } from "react-native";
import { persistOptions, queryClient } from "./queryClient";

/** What the servers told, for all screens: kept over restarts, fresh again on each return to the app. */
export function DomainProvider({ children }: PropsWithChildren) {
  useEffect(() => {
    const subscriptions = [
      AppState.addEventListener("change", (state) => focusManager.setFocused(state === "active")),
      addNetworkStateListener(({ isConnected }) => onlineManager.setOnline(isConnected !== false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return (
    <PersistQueryClientProvider client={queryClient} persistOptions={persistOptions}>
      {children}
    </PersistQueryClientProvider>
  );
}
