export function noop() {}

/** Delivered components call it: phones keep no log. */
export function log(_text?: string) {}
