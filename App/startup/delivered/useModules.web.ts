import { afterHome } from "@domain/afterHome";
import { retryPromise } from "@lib/pure/promises";
import { laterScript } from "@platform/laterScript";
import { whenOnlineAgain } from "@platform/whenOnlineAgain";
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
const rest = laterScript(() => import("./dependenciesMap"));

async function load() {
  await afterHome();
  const { dependenciesMap } = await rest.loadAhead();
  // The object stays the same: a component that runs already would start anew with another.
  Object.defineProperties(modules, Object.getOwnPropertyDescriptors(dependenciesMap));
}

export function useModules() {
  const [isComplete, setIsComplete] = useState(false);
  const loadMissing = () => {
    // Nobody taps for it a second time.
    retryPromise(load, 3, 5000).then(
      () => setIsComplete(true),
      () => whenOnlineAgain(loadMissing),
    );
  };
  return { dependenciesMap: modules, loadMissing: isComplete ? undefined : loadMissing };
}
