import { GraphQLError } from "graphql";

export const refusal = (code: "UNAUTHORIZED" | "NOT_FOUND" | "BAD_REQUEST", message: string) =>
  new GraphQLError(message, { extensions: { code } });

/** A refusal of the card system, passed on with its own answer. */
export const cardRefusal = (code: string, message: string) =>
  new GraphQLError(message, { extensions: response(code, message) });

/** Switching cards goes through one server more, which wraps the answer once again. */
export const switchRefusal = (code: string, message: string) =>
  new GraphQLError(message, {
    extensions: { code: "BAD_REQUEST", originalError: { message, extensions: response(code, message) } },
  });

const response = (code: string, message: string) => ({
  code: "BAD_REQUEST",
  response: { status: 400, body: { code, message } },
});

export const success = { message: "OK", status: "SUCCESS" };
/** The operation itself went wrong, which its answer says without an error. */
export const failure = (message: string) => ({ message, status: "FAILED" });

export const masked = (cardNumber: string) => `************${cardNumber.slice(-4)}`;
