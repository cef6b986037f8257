import type { ComponentType } from "react";
import type { ViewStyle } from "react-native";

/** Shows one message of the push service's message centre. */
export type PushMessageViewComponent = ComponentType<{
  messageId: string;
  /** The message asks to be closed. */
  onClose: () => void;
  style?: ViewStyle;
}>;
