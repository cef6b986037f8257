import { afterHome } from "@domain/afterHome";
import { persistently } from "@lib/promises";
import * as react from "react";
import { useState } from "react";
import * as jsxRuntime from "react/jsx-runtime";
import * as reactNative from "react-native";

/** Most components need no more. The rest is a script of its own, for the first that does. */
const modules = {
  get react() {
    return react;
  },
  get "react/jsx-runtime"() {
    return jsxRuntime;
  },
  get "react-native"() {
    return reactNative;
  },
};

let loading: Promise<void> | undefined;

async function load() {
  await afterHome();
  const { dependenciesMap } = await persistently(() => import("./dependenciesMap"));
  // The object stays the same: a component that runs already would start anew with another.
  Object.defineProperties(modules, Object.getOwnPropertyDescriptors(dependenciesMap));
}

export function useModules() {
  const [isComplete, setIsComplete] = useState(false);
  const loadMissing = () => {
    loading ??= load();
    void loading.then(() => setIsComplete(true));
  };
  return { dependenciesMap: modules, loadMissing: isComplete ? undefined : loadMissing };
}
