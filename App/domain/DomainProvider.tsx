import { clientPersister } from "@storage";
import { writeRefusedSecrets } from "@storage/secure";
import { focusManager, onlineManager, QueryClientProvider } from "@tanstack/react-query";
import { startOfTomorrow } from "date-fns/startOfTomorrow";
import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from "expo-network";
import { type PropsWithChildren, useEffect, useState } from "react";
import { AppState } from "react-native";
import { BagProvider } from "./bag/BagProvider";
import { forgetOtherDays } from "./forgetOtherDays";
import { graphql } from "./graphql/runningClient";
import { followQueries, queryClient, restoreQueries } from "./queryClient";

const setOnline = ({ isConnected }: NetworkState) => onlineManager.setOnline(isConnected !== false);

/** The query cache asks again by itself for what is stale, the GraphQL client has to be told. */
const askAgain = (mayWork: boolean) => {
  if (mayWork) void graphql.client?.refetchQueries({ include: "active" });
};

/** Whoever looks on at midnight sees the new day, as those do who come back. */
function watchMidnight() {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(begin, startOfTomorrow().getTime() - Date.now());
  };
  const begin = () => {
    forgetOtherDays();
    focusManager.onFocus();
    wait();
  };
  wait();
  return () => clearTimeout(timer);
}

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
          forgetOtherDays();
          void writeRefusedSecrets();
        }
        if (isAway !== wasAway) focusManager.setFocused(!isAway);
        if (state !== "active") clientPersister.flush(); // who leaves may not come back to this run
      }),
      addNetworkStateListener(setOnline),
    ];
    const stops = [onlineManager.subscribe(askAgain), focusManager.subscribe(askAgain), watchMidnight()];
    return () => {
      for (const stop of stops) stop();
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return (
    <QueryClientProvider client={queryClient}>
      <BagProvider>{children}</BagProvider>
    </QueryClientProvider>
  );
}
