import type { RemoteContext } from "@remote/runtime/RemoteProvider";
import { dependenciesMap } from "./dependenciesMap";

const all = { dependenciesMap };

/** What delivered components may import. */
export const useModules = (): Pick<RemoteContext, "dependenciesMap" | "loadMissing"> => all;
