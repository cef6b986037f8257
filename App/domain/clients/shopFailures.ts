import { CombinedGraphQLErrors } from "@apollo/client";
import { isAxiosError } from "axios";

/** There is no such thing, whichever of the servers was asked. Any other failure may pass. */
export const isNotFound = (failure: unknown) =>
  isAxiosError(failure)
    ? failure.response?.status === 404
    : CombinedGraphQLErrors.is(failure) && failure.errors[0]?.extensions?.code === "NOT_FOUND";

/** What the shop says of a request that it refused. */
export const faultOf = (failure: unknown) =>
  isAxiosError<{ fault?: { type?: string; message?: string } }>(failure)
    ? failure.response?.data?.fault
    : undefined;
