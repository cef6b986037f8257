import { apolloClient } from "@domain/graphql/client";
import { clearQueryCache } from "@domain/queryClient";
import { clearStoredData } from "@domain/session";
import { ToastHelper } from "@lib/ToastHelper";
import { clearAsyncStorage, clearSecureStorage } from "@storage";
import { reloadAppAsync } from "expo";

const TIME_TO_READ = 5000;

let timer: ReturnType<typeof setTimeout> | undefined;

/** Forgets the session and all that was kept, but not the developers' choice of servers, and starts anew. */
export async function clearCache() {
  await clearStoredData();
  await clearSecureStorage();
  clearAsyncStorage();
  clearQueryCache();
  await apolloClient.clearStore();
  ToastHelper.info("Cache cleared. Restarting app...");
  clearTimeout(timer);
  timer = setTimeout(restart, TIME_TO_READ);
}

function restart() {
  clearAsyncStorage(); // the running app has gone on writing what it holds in memory
  void reloadAppAsync();
}
