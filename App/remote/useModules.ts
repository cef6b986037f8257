/*
 * Supplies the whole dependency map from the start, with no `loadMissing` to call.
 */
import { dependenciesMap } from "./dependenciesMap";
import type { RemoteContext } from "./runtime/RemoteProvider";

const all = { dependenciesMap };

/** What delivered components may import. */
export const useModules = (): Pick<RemoteContext, "dependenciesMap" | "loadMissing"> => all;
