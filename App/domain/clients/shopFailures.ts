import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { isAxiosError } from "axios";

/** There is no such thing, whichever of the servers was asked. Any other failure may pass. */
export const isNotFound = (failure: unknown) =>
  isAxiosError(failure)
    ? failure.response?.status === 404
    : CombinedGraphQLErrors.is(failure) && failure.errors[0]?.extensions?.code === "NOT_FOUND";

/** The request has failed without an answer. */
export const isUnanswered = (failure: unknown) => isAxiosError(failure) && !failure.response;

/** What the shop says of a request that it refused. A server in trouble speaks to developers. */
export const refusedWith = <Body>(failure: unknown) =>
  isAxiosError<Body>(failure) && failure.response && failure.response.status < 500
    ? failure.response.data
    : undefined;

export const faultOf = (failure: unknown) =>
  refusedWith<{ fault?: { type?: string; message?: string } }>(failure)?.fault;
