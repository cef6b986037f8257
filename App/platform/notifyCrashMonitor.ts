import { crashMonitor } from "./crashMonitor";

/** Reports an error that was caught and isn't shown. Never throws: its callers are handling an error. */
export function notifyCrashMonitor(error: unknown, ...more: unknown[]) {
  try {
    crashMonitor.notify(reportable(error), ...more.map(reportable));
  } catch {
    // Nobody is left to tell.
  }
}

/**
 * Errors of servers carry the request and the answer, with tokens, passwords and card numbers.
 * Only what tells one error from another may leave the phone.
 */
function reportable(error: unknown): unknown {
  if (typeof error === "string") return withoutTokens(error);
  if (typeof error !== "object" || error === null) return error;

  const { name, message, stack, code, status, statusCode, cause } = error as Record<string, unknown>;
  const report = new Error(
    typeof message === "string" ? withoutTokens(message) : `An object with ${Object.keys(error).join(", ")}`,
  );
  if (typeof name === "string") report.name = name;
  if (typeof stack === "string") report.stack = withoutTokens(stack);
  if (cause) report.cause = reportable(cause);
  return Object.assign(report, { code, status: status ?? statusCode });
}

const withoutTokens = (text: string) => text.replace(/\b(Bearer|Basic)\s+[\w.~+/=-]+/gi, "$1 …");
