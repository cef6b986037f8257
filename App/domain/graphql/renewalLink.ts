import { CombinedGraphQLErrors } from "@apollo/client";
import { ErrorLink } from "@apollo/client/link/error";
import { serverErrorEventEmitter } from "@lib/serverErrorEventEmitter";
import type { GraphQLFormattedError } from "graphql";
import { from, of, switchMap } from "rxjs";
import { storedBearer } from "../clients/bearer";
import { unauthorizedHandler } from "../clients/unauthorized";

const isUnauthorized = ({ extensions, path }: GraphQLFormattedError) =>
  extensions?.code === "UNAUTHORIZED" && path?.[0] !== "login"; // a wrong password is the sign-in's affair

/** An operation with a refused token waits for a new one and is sent once more, never a third time. */
export const renewalLink = new ErrorLink(({ error, result, operation, forward }) => {
  if (!result || !CombinedGraphQLErrors.is(error)) return;
  if (error.errors.some(isUnauthorized)) {
    return from(renew(operation.getContext().headers?.authorization)).pipe(
      switchMap((isRenewed) => (isRenewed ? forward(operation) : of(result))),
    );
  }
  if (error.errors.some(({ extensions }) => extensions?.code === "INTERNAL_SERVER_ERROR")) {
    serverErrorEventEmitter.emit("INTERNAL_SERVER_ERROR");
  }
});

/** Whether there is a token other than the refused one. */
async function renew(refused?: string) {
  try {
    const stored = await storedBearer();
    if (stored && stored !== refused) return true; // another request has seen to it meanwhile
    return Boolean(await unauthorizedHandler()?.());
  } catch {
    return false;
  }
}
