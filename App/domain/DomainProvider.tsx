import { clientPersister } from "@storage";
import { writeRefusedSecrets } from "@storage/secure";
import { focusManager, onlineManager, QueryClientProvider } from "@tanstack/react-query";
import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from "expo-network";
import { type PropsWithChildren, useEffect, useState } from "react";
import { AppState } from "react-native";
import { BagProvider } from "./bag/BagProvider";
import { graphql } from "./graphql/runningClient";
import { followQueries, queryClient, restoreQueries } from "./queryClient";

const setOnline = ({ isConnected }: NetworkState) => onlineManager.setOnline(isConnected !== false);

/** After the clock was set back, what is "from tomorrow" would count as fresh until then. */
const forgetTomorrow = () =>
  void queryClient.invalidateQueries({
    refetchType: "none",
    predicate: ({ state }) => state.dataUpdatedAt > Date.now(),
  });

/** What the servers told, for all screens: kept over restarts, fresh again on each return to the app. */
export function DomainProvider({ children }: PropsWithChildren) {
  useState(restoreQueries); // the first screen shows what is known
  useEffect(followQueries, []);
  useEffect(() => {
    // An app that is opened without a network has to know it, or it won't notice when there is one.
    getNetworkStateAsync().then(setOnline, () => {});
    let isAway = false;
    const subscriptions = [
      AppState.addEventListener("change", (state) => {
        const wasAway = isAway;
        isAway = state === "background"; // an iPhone's control centre makes the app "inactive" only
        if (wasAway && !isAway) {
          forgetTomorrow();
          void writeRefusedSecrets();
        }
        if (isAway !== wasAway) focusManager.setFocused(!isAway);
        if (state !== "active") clientPersister.flush(); // who leaves may not come back to this run
      }),
      addNetworkStateListener(setOnline),
    ];
    // The query cache asks again by itself when the network is back, the GraphQL client has to be told.
    const stop = onlineManager.subscribe((isOnline) => {
      if (isOnline) void graphql.client?.refetchQueries({ include: "active" });
    });
    return () => {
      stop();
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return (
    <QueryClientProvider client={queryClient}>
      <BagProvider>{children}</BagProvider>
    </QueryClientProvider>
  );
}
