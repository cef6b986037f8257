/*
 * Takes the browser's configuration from the sandbox, or else the defaults.
 */
import { sandboxConfig } from "./remoteConfig.sandbox";
import type { RemoteConfig } from "./remoteConfig.types";

export const remoteConfig: RemoteConfig = sandboxConfig(process.env.EXPO_PUBLIC_SANDBOX);
