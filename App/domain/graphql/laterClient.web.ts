import { laterScript } from "@platform/laterScript";

/** The client and its documents are large: they come with the first question, which often nobody has tapped for. */
export const { loadAhead: loadClient } = laterScript(() => import("./documents.generated"));
