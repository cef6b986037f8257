import type { AskBeforeClosing } from "./askBeforeClosing.types";

/** A phone ends an app without a question. */
export const askBeforeClosing: AskBeforeClosing = () => () => {};
