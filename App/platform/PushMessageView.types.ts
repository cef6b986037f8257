import type { ComponentType } from "react";
import type { ViewStyle } from "react-native";

/** Shows one message of the push service's message centre, and marks it read. */
export type PushMessageViewComponent = ComponentType<{
  messageId: string;
  /** The message's title, for the frame that a browser shows it in. */
  "aria-label"?: string;
  /** The message asks to be closed. */
  onClose: () => void;
  /** There is no such message, or it can't be had now. */
  onLoadError: () => void;
  style?: ViewStyle;
}>;
