import { noop } from "@lib/pure/noop";

export type LocalNotificationContent = {
  title?: string;
  message?: string;
  subText?: string;
  /** Addresses of pictures; the small icon is one of the app's own. */
  largeIcon?: string;
  smallIcon?: string;
  bigImage?: string;
  bigIcon?: string;
  color?: string;
  /** When a scheduled one shows, in milliseconds since 1970. */
  date: number;
};

// Messages come through one service alone. The app starts none of these, and brings no SDK for them: they do nothing.

type OnChannel = (channelId: string, content: LocalNotificationContent) => void;
type OnIphone = (content: LocalNotificationContent) => void;

export const showNotificationAndroid: OnChannel = noop;
export const scheduleNotificationAndroid: OnChannel = noop;
export const createChannelId: (channelId: string) => void = noop;
export const cancelAllNotificationsAndroid: () => void = noop;

export const showNotificationIOS: OnIphone = noop;
export const scheduleNotificationIOS: OnIphone = noop;
export const cancelAllNotificationIOS: () => void = noop;

/** Each resolves to the way to stop it. */
export const fcmService = async () => noop;
export const oneSignalService = async () => noop;
