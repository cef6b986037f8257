import * as script from "./documents.generated";

/** In a browser it arrives after home, which can do without it. */
export const loadClient = async () => script;
