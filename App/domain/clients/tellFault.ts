import i18n from "@locales/i18n";
import { tellAsker } from "./forAsker";
import { faultOf, isUnanswered, refusedWith } from "./shopFailures";

/** Tells why the shop refused a request, in its own words where it has some. */
export function tellFault(
  error: unknown,
  otherwise = i18n.t(isUnanswered(error) ? "Network request failed" : "unknownError"),
) {
  const answer = refusedWith<unknown>(error);
  // What stands between the app and the shop may answer with a page.
  const text = typeof answer === "string" && !answer.trimStart().startsWith("<") ? answer : undefined;
  tellAsker(error, faultOf(error)?.message || text || otherwise);
}
