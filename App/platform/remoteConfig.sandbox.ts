import { fetchWithTimeout } from "./fetchWithTimeout";
import type { RemoteConfig, RemoteValues } from "./remoteConfig.types";

const LONGEST_WAIT = 5_000;

let defaults: RemoteValues = {};
let fetched: RemoteValues = {};

const read = (key: string) => fetched[key] ?? defaults[key] ?? "";

/** The sandbox's values, or the defaults where there is no sandbox. */
export const sandboxConfig = (sandbox: string | undefined): RemoteConfig => ({
  async load(values) {
    defaults = values;
    if (!sandbox) return;
    try {
      const response = await fetchWithTimeout(`${sandbox}/sandbox/api/remote-config`, {}, LONGEST_WAIT);
      if (response.ok) fetched = await response.json();
    } catch {
      // The defaults hold.
    }
  },
  getString: (key) => String(read(key)),
  getNumber: (key) => Number(read(key)) || 0,
  getBoolean: (key) => /^(1|true|t|yes|y|on)$/i.test(String(read(key))),
  getAll: () =>
    Object.fromEntries(
      Object.keys({ ...defaults, ...fetched }).map((key) => [
        key,
        { value: String(read(key)), source: key in fetched ? "remote" : "default" },
      ]),
    ),
});
