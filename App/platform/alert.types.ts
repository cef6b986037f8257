import type { ComponentType } from "react";
import type { AlertButton, AlertOptions } from "react-native";

/**
 * Asks or tells in front of everything; a second alert waits for the first. It closes by its buttons alone
 * unless `cancelable`, and has an "OK" when none are given.
 */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;

/** Stands once in the app, above the screens: where alerts appear that the system doesn't draw. */
export type AlertHostComponent = ComponentType;
