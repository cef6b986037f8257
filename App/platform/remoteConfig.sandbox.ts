/*
 * Serves configuration values fetched from a sandbox, laid over the defaults. `load` takes the
 * defaults and the values stored at an earlier launch, `fetch` replaces and stores the fetched
 * ones, and the getters look them up through `read`. The values belong to the module, so
 * configurations made here share them.
 */
import { createMMKV } from "react-native-mmkv";
import { fetchWithTimeout } from "./fetchWithTimeout";
import type { RemoteConfig, RemoteValues } from "./remoteConfig.types";

const KEY = "values";

const store = createMMKV({ id: "remote-config" });

let defaults: RemoteValues = {};
let fetched: RemoteValues = {};

/**
 * A fetched false, 0 or empty text still wins over the default, as `??` passes over null and
 * undefined only.
 */
const read = (key: string) => fetched[key] ?? defaults[key] ?? "";

/** The sandbox's values, or the defaults where there is no sandbox. */
export const sandboxConfig = (sandbox: string | undefined): RemoteConfig => ({
  async load(values) {
    defaults = values;
    const kept = sandbox && store.getString(KEY);
    if (kept) fetched = JSON.parse(kept);
    return Boolean(kept);
  },
  async fetch() {
    if (!sandbox) return;
    const response = await fetchWithTimeout(`${sandbox}/sandbox/api/remote-config`).catch(() => undefined);
    if (!response?.ok) return; // what holds goes on holding
    fetched = await response.json();
    store.set(KEY, JSON.stringify(fetched));
  },
  getString: (key) => String(read(key)),
  // The whole text must match, in either case: "Yes" and 1 are true, "2" and "" false.
  getBoolean: (key) => /^(1|true|t|yes|y|on)$/i.test(String(read(key))),
  getAll: () =>
    Object.fromEntries(
      Object.keys({ ...defaults, ...fetched }).map((key) => [
        key,
        { value: String(read(key)), source: key in fetched ? "remote" : "default" },
      ]),
    ),
});
