/*
 * Hands notifications, tags, the contact and the message centre over to the native Airship SDK.
 * Most calls go through `flying`, which skips them and gives undefined until `start` has brought
 * the service up; skipped calls aren't made up for later. `send` does the same for calls without a
 * waiting caller. Just `start` and `on` reach the SDK without that check.
 */
import { Platform } from "react-native";
import type { Push, PushEvents } from "./push.types";
import { vendor } from "./vendor";

type Sdk = typeof import("@ua/react-native-airship");
type Airship = Sdk["default"];

/**
 * Required inside the function, so that importing this module doesn't itself load the SDK.
 */
const airship = vendor("RNAirship", (): Sdk => require("@ua/react-native-airship"));

export const push: Push = {
  async start({ appKey, appSecret }) {
    await airship()?.default.takeOff({
      default: { appKey, appSecret },
      site: "us",
      urlAllowList: ["*"],
      android: { notificationConfig: { defaultChannelId: "qzv_channel" } },
    });
  },
  // Only a plain false counts as disabled: before take-off the status is undefined, which gives
  // true. `isAllowed` answers false then.
  isEnabled: async () =>
    (await flying((sdk) => sdk.push.getNotificationStatus()))?.isUserNotificationsEnabled !== false,
  enable: () =>
    flying(async (sdk) => {
      await sdk.push.setUserNotificationsEnabled(true);
      if (Platform.OS === "ios") await sdk.push.iOS.setAutobadgeEnabled(true);
      sdk.messageCenter.setAutoLaunchDefaultMessageCenter(false);
    }),
  token: async () => (await flying((sdk) => sdk.push.getRegistrationToken())) ?? undefined,

  isAllowed: async () =>
    (await flying((sdk) => sdk.push.getNotificationStatus()))?.areNotificationsAllowed ?? false,
  clearBadge() {
    if (Platform.OS === "ios") send((sdk) => sdk.push.iOS.setBadgeNumber(0));
  },

  addTag: (tag) => send((sdk) => sdk.channel.editTags().addTags([tag]).apply()),
  removeTag: (tag) => send((sdk) => sdk.channel.editTags().removeTags([tag]).apply()),
  identify: (customerId) => send((sdk) => sdk.contact.identify(customerId)),
  forgetContact: () => send((sdk) => sdk.contact.reset()),

  messages: async () => (await flying((sdk) => sdk.messageCenter.getMessages())) ?? [],
  refreshMessages: () => flying((sdk) => sdk.messageCenter.refreshMessages()),
  markRead: (messageId) => flying((sdk) => sdk.messageCenter.markMessageRead(messageId)),
  deleteMessage: (messageId) => flying((sdk) => sdk.messageCenter.deleteMessage(messageId)),

  // Works before take-off too, so a listener can be in place before `start`. Without the SDK there
  // is nothing to stop, and the returned function does nothing.
  on(event, listener) {
    const sdk = airship();
    if (!sdk) return () => {};
    const types = {
      messagesUpdated: sdk.EventType.MessageCenterUpdated,
      channelCreated: sdk.EventType.ChannelCreated,
      deepLink: sdk.EventType.DeepLink,
      displayMessages: sdk.EventType.DisplayMessageCenter,
    } as const satisfies Record<keyof PushEvents, unknown>;
    const subscription = sdk.default.addListener(types[event], listener as (detail: unknown) => void);
    return () => subscription.remove();
  },
};

/** The service refuses every call until it has taken off. */
async function flying<Result>(call: (sdk: Airship) => Promise<Result>): Promise<Result | undefined> {
  const sdk = airship()?.default;
  // Asked anew for each call, so calls get through as soon as take-off is done.
  return sdk && (await sdk.isFlying()) ? call(sdk) : undefined;
}

function send(call: (sdk: Airship) => Promise<unknown>) {
  // Without the `catch`, a failed call would surface as an unhandled rejection.
  flying(call).catch(() => {});
}
