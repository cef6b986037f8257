/*
 * Gives screens the names they take from the keyboard library, backed by React's fragment, plain
 * views and a keyboard that stays closed.
 */
import { Fragment } from "react";
import { ScrollView, View } from "react-native";
import type * as library from "react-native-keyboard-controller";

// Browsers make room for their keyboard by themselves, and tell pages nothing of it.

type Library = typeof library;

export const KeyboardProvider = Fragment as unknown as Library["KeyboardProvider"];

export const KeyboardAvoidingView = View as unknown as Library["KeyboardAvoidingView"];

export const KeyboardAwareScrollView = ScrollView as unknown as Library["KeyboardAwareScrollView"];

export const useKeyboardHandler: Library["useKeyboardHandler"] = () => {};

/**
 * Can be read both ways, by `value` or by `get()`, and doesn't change.
 */
const always = (value: number) =>
  ({ value, get: () => value }) as ReturnType<Library["useReanimatedKeyboardAnimation"]>["height"];
/**
 * Made once, so that each render gets the same object.
 */
const closed = { height: always(0), progress: always(0) };

export const useReanimatedKeyboardAnimation: Library["useReanimatedKeyboardAnimation"] = () => closed;
