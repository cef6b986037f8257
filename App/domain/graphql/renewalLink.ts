import type { ApolloLink } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client";
import { ErrorLink } from "@apollo/client/link/error";
import { serverErrorEventEmitter } from "@lib/serverErrorEventEmitter";
import type { GraphQLFormattedError } from "graphql";
import { from, of, switchMap } from "rxjs";
import { hasLeft } from "../clients/asker";
import { storedBearer } from "../clients/bearer";
import { unauthorizedHandler } from "../clients/unauthorized";

/** An operation with a refused token waits for a new one and is sent once more, never a third time. */
export const renewalLink = new ErrorLink(({ error, result, operation, forward }) => {
  if (!result || !CombinedGraphQLErrors.is(error)) return;
  if (error.errors.some((one) => isRefusal(one, operation))) {
    return from(renew(operation.getContext())).pipe(
      switchMap((isRenewed) => (isRenewed ? forward(operation) : of(result))),
    );
  }
  if (error.errors.some(({ extensions }) => extensions?.code === "INTERNAL_SERVER_ERROR")) {
    serverErrorEventEmitter.emit("INTERNAL_SERVER_ERROR");
  }
});

function isRefusal(
  { extensions, path = [] }: GraphQLFormattedError,
  { operationType }: ApolloLink.Operation,
) {
  if (extensions?.code !== "UNAUTHORIZED" || path[0] === "login") return false; // a wrong password is the sign-in's affair
  // Below its first field a change has been made already: sent again, it would be made twice.
  return operationType !== "mutation" || path.length < 2;
}

/** Whether the user who began the operation has a token other than the refused one. */
async function renew({ headers, customerId }: ApolloLink.OperationContext) {
  try {
    const stored = await storedBearer();
    // Another request may have seen to it meanwhile.
    const isRenewed = stored && stored !== headers?.authorization;
    return Boolean(isRenewed || (await unauthorizedHandler()?.())) && !hasLeft(customerId);
  } catch {
    return false;
  }
}
