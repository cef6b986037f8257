/*
 * Creates Firebase performance traces whose calls never reject. The SDK is loaded on the first
 * create; where it is absent, `quiet` gets no measure and the trace's calls do nothing.
 */
import type { Trace, Traces } from "./traces.types";
import { vendor } from "./vendor";

type Sdk = typeof import("@react-native-firebase/perf");

/**
 * Required lazily: an import at the top would load the package even without its native part.
 */
const firebase = vendor("NativeRNFBTurboPerf", () => {
  const sdk: Sdk = require("@react-native-firebase/perf");
  return { sdk, service: sdk.getPerformance() };
});

export const traces: Traces = {
  create(name) {
    const linked = firebase();
    return quiet(linked?.sdk.trace(linked.service, name));
  },
  createForScreen(name) {
    const linked = firebase();
    return quiet(linked?.sdk.newScreenTrace(linked.service, name));
  },
};

type Measure = { start(): unknown; stop(): unknown; putAttribute?(name: string, value: string): void };

/** A measurement that fails must not fail what it measures. */
function quiet(measure: Measure | undefined): Trace {
  const attempt = async (action: () => unknown) => {
    try {
      // Awaiting inside the `try` catches a synchronous throw as well as a rejected promise.
      await action();
    } catch {
      // Not measured.
    }
  };
  return {
    start: () => attempt(() => measure?.start()),
    stop: () => attempt(() => measure?.stop()),
    putAttribute: (name, value) => void attempt(() => measure?.putAttribute?.(name, value)),
  };
}
