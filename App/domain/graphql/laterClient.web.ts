import { laterScript } from "@platform/laterScript";
import { forAsker } from "../clients/forAsker";

const script = laterScript(() => import("./documents.generated"));

/**
 * The client and its documents are large: they come with the first question, which often nobody has tapped for. Whose
 * session ends meanwhile asks nothing: the next one's name would stand under it.
 */
export const loadClient = () => forAsker(script.loadAhead);
