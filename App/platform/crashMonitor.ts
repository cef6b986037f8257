import type { CrashMonitor } from "./crashMonitor.types";
import { vendor } from "./vendor";

const bugsnag = vendor("BugsnagReactNative", () => {
  if (!process.env.EXPO_PUBLIC_BUGSNAG_API_KEY) return undefined;
  const { default: sdk }: typeof import("@bugsnag/react-native") = require("@bugsnag/react-native");
  // The native part has started with the app, with its key and settings.
  return sdk.start({
    // Reports tell of the last requests. The queries of their addresses hold keys and what customers typed.
    onBreadcrumb({ metadata }) {
      if (typeof metadata.url === "string") metadata.url = metadata.url.split("?")[0];
    },
  });
});

export const crashMonitor: CrashMonitor = {
  start: () => void bugsnag(),
  notify(error, ...more) {
    if (__DEV__) console.warn(error);
    try {
      const client = bugsnag() as { notify(...values: unknown[]): void } | undefined;
      client?.notify(error, ...more);
    } catch {
      // Nobody is left to tell.
    }
  },
};
