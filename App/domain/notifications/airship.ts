import { getRemoteConfig, whenConfigured } from "@config/remoteConfig";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { push } from "@platform/push";
import { openSecureStore } from "@platform/secureStore";
import { leaveInbox } from "./inbox";
import { setMessageCenterCount } from "./messageCenterCount";

const TOKEN = "airship-token";

/** Starts the push service, when it has credentials, and listens to it. Resolves to the way to stop listening. */
export async function airshipService(onChannelId: (channelId: string) => void) {
  // Before the start, which tells of the channel and of the messages that have waited.
  const stops = [
    push.on("messagesUpdated", setMessageCenterCount),
    push.on("channelCreated", ({ channelId }) => onChannelId(channelId)),
  ];
  await whenConfigured();
  const { AIRSHIP_APP_KEY: appKey, AIRSHIP_APP_SECRET: appSecret } = getRemoteConfig();
  if (appKey && appSecret) {
    await push.start({ appKey, appSecret }).catch(notifyCrashMonitor);
    if (!(await push.isEnabled())) await push.enable();
    keepToken().catch(notifyCrashMonitor);
  }
  return () => {
    for (const stop of stops) stop();
  };
}

/** Once for each installation, at the first start that has one: it comes over the network. */
async function keepToken() {
  const store = openSecureStore();
  if (await store.get(TOKEN)) return;
  const token = await push.token();
  if (token) await store.set(TOKEN, token);
}

export const createAirshipTag = (tag: string) => push.addTag(tag);
export const removeAirshipTag = (tag: string) => push.removeTag(tag);
export const createNamedUserId = (customerId: string) => push.identify(customerId);
export function removeNamedUserId() {
  leaveInbox();
  push.forgetContact();
}
