import { laterScript } from "@platform/laterScript";

/** The client and its documents are large: they come with the first question. */
export const { load: loadClient } = laterScript(() => import("./clientScript"));
