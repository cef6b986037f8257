/*
 * Turns a failed sign-in or registration into a toast, and a failed sign-in also into analytics
 * events. Both paths first sort out failures without a server's answer, then read the reason from
 * what the server sent.
 */
import { analyticsEvents } from "@analytics";
import { CombinedGraphQLErrors, ServerError } from "@apollo/client";
import { faultOf } from "@domain/clients/shopFailures";
import { SIGNED_IN_MEANWHILE } from "@domain/session/signIn";
import { UnreadableAnswer } from "@lib/pure/shapes";
import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { isAxiosError } from "axios";

/**
 * Matched by code against the GraphQL errors; the status is logged as a string and never compared.
 */
const events = [
  { code: "UNAUTHORIZED", status: "401", event: "login_invalid_client" },
  { code: "INTERNAL_SERVER_ERROR", status: "500", event: "login_server_error" },
  { code: "BAD_REQUEST", status: "400", event: "login_invalid_request" },
];

/**
 * The text is looked up when the toast is shown, so it follows the language of that moment.
 */
const tell = (key: string) => ToastHelper.error(i18n.t(key));

/** Somebody else is signed in by now: nobody waits for this answer any more. */
export const isTooLate = (error: unknown) => error instanceof Error && error.message === SIGNED_IN_MEANWHILE;

/** No server has answered. */
export const isNetworkFailure = (error: unknown) =>
  isAxiosError(error)
    ? !error.response
    : !CombinedGraphQLErrors.is(error) &&
      !ServerError.is(error) &&
      !(error instanceof UnreadableAnswer) &&
      !isTooLate(error);

export const tellNetworkFailure = () => tell("Network request failed");

export function tellSignInFailure(error: unknown) {
  // Has to come first: such an error isn't a network failure either and would end as
  // unknownError.login.
  if (isTooLate(error)) return;
  if (isNetworkFailure(error)) return tellNetworkFailure();

  // Other errors, such as an HTTP error with a response, leave no codes: they get the general text
  // and log nothing.
  const errors = CombinedGraphQLErrors.is(error) ? error.errors : [];
  const codes = errors.map(({ extensions }) => extensions?.code);
  tell(codes.includes("UNAUTHORIZED") ? "user_auth_general_incorrect" : "unknownError.login");
  // Each row logs at most once, however often its code occurs; UNAUTHORIZED together with
  // BAD_REQUEST logs two events.
  for (const { code, status, event } of events) {
    if (codes.includes(code)) analyticsEvents.logEvent(event, { error_code: status, error_name: code });
  }
}

/** True when the address already has an account: the form says it at the field too. */
export function tellRegistrationFailure(error: unknown) {
  if (isNetworkFailure(error)) {
    tellNetworkFailure();
    return false;
  }
  const fault = faultOf(error);
  const isTaken = fault?.type === "LoginAlreadyInUseException";
  // An absent fault or an empty message falls back to the first of the two keys that has a
  // translation.
  if (isTaken) tell("createAccount.error.alreadyExistsAlert");
  else ToastHelper.error(fault?.message || i18n.t(["generic_error_unknown", "something_went_wrong"]));
  return isTaken;
}
