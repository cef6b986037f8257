/*
 * Times work in the browser and keeps each finished measurement in `records.traces`; a screen's
 * trace is an ordinary one.
 */
import { records } from "./records";
import type { Trace, Traces } from "./traces.types";

export const traces: Traces = { create, createForScreen: create };

function create(name: string): Trace {
  const attributes: Record<string, string> = {};
  let startedAt: number | undefined;
  return {
    async start() {
      startedAt = performance.now();
    },
    async stop() {
      // A stop without a start, or a second stop, records nothing.
      if (startedAt === undefined) return;
      records.traces.push({ name, attributes, milliseconds: performance.now() - startedAt });
      startedAt = undefined;
    },
    putAttribute(key, value) {
      attributes[key] = value;
    },
  };
}
