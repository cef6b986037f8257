/*
 * Hands out one constant object with the whole map, so `loadMissing` is undefined here.
 */
import type { RemoteContext } from "@delivered/RemoteProvider";
import { dependenciesMap } from "./dependenciesMap";

const all = { dependenciesMap };

/** What delivered components may import. */
export const useModules = (): Pick<RemoteContext, "dependenciesMap" | "loadMissing"> => all;
