import { CombinedGraphQLErrors } from "@apollo/client";
import { isRecord } from "@lib/pure/isRecord";

/** The card system's own code for a refused enrolment or payment, such as "PAY_ERR_003". */
export const getCardErrorCode = (error: unknown) => codeIn(firstExtensions(error));

/** A refused switch of a card comes through one server more, which wraps the answer once again. */
export function getToggleCardErrorCode(error: unknown) {
  const original = firstExtensions(error)?.originalError;
  return codeIn(isRecord(original) ? original.extensions : undefined);
}

const firstExtensions = (error: unknown) =>
  CombinedGraphQLErrors.is(error) ? error.errors[0]?.extensions : undefined;

function codeIn(extensions: unknown) {
  let found = extensions;
  for (const step of ["response", "body", "code"]) found = isRecord(found) ? found[step] : undefined;
  return typeof found === "string" && found ? found : undefined;
}
