/*
 * Sends errors with secrets in different places through `notifyCrashMonitor` and reads from
 * `records.errors` what was reported. A report must still tell which error it was, by its name,
 * message or status, while no secret is left anywhere in it.
 */
import { inspect } from "node:util";
import { CombinedGraphQLErrors, ServerError } from "@apollo/client/errors";
import axios from "axios";
import { openSandbox } from "../../scripts/jest/sandbox";
import { notifyCrashMonitor } from "./notifyCrashMonitor";
import { records } from "./records";

const SECRETS = /t0ken|pa55|4111111111111111|c00kie/;

beforeEach(() => {
  jest.spyOn(console, "warn").mockImplementation();
  // Emptied in place: the code under test writes into this same array.
  records.errors.length = 0;
});

/**
 * Resolves with the error instead of rejecting. Axios keeps the request in it, so the password is
 * there in both address and body, and the token in a header.
 */
async function refusedRequest() {
  openSandbox();
  const headers = { authorization: "Bearer t0ken" };
  const url = `${process.env.EXPO_PUBLIC_API_PRODUCTION}/ocapi-account/marvosa/customers?password=pa55`;
  return axios.post(url, { password: "pa55" }, { headers }).catch((error: unknown) => error);
}

/**
 * A `Response` made without a status has 200, which is why the report below expects that number.
 */
const answer = new Response("", { headers: { "x-token": "t0ken" } });

// In the text with a token, the quotation mark ends what is replaced: `Bearer t0ken.x-y"}` becomes
// `Bearer …"}`.
test.each<[string, () => unknown, object]>([
  ["a request", refusedRequest, { name: "AxiosError", status: 401 }],
  [
    "an answer",
    () => new ServerError("Refused", { response: answer, bodyText: "pa55" }),
    { message: "Refused", status: 200 },
  ],
  [
    "a GraphQL answer",
    () =>
      new CombinedGraphQLErrors({
        errors: [{ message: "No such card", extensions: { response: { body: "4111111111111111" } } }],
        data: { token: "t0ken" },
      }),
    { message: "No such card" },
  ],
  [
    "its cause",
    () => new Error("Login failed", { cause: { message: "Offline", config: { data: "pa55" } } }),
    { message: "Login failed", cause: expect.objectContaining({ message: "Offline" }) },
  ],
  [
    "its text",
    () => new Error('No PDF {"authorization":"Bearer t0ken.x-y"}'),
    { message: 'No PDF {"authorization":"Bearer …"}' },
  ],
  ["a record", () => ({ headers: { cookie: "c00kie" } }), { message: "An object with headers" }],
])("a report of an error with secrets in %s holds none of them", async (_, cause, report) => {
  notifyCrashMonitor(await cause());

  expect(records.errors).toEqual([expect.objectContaining(report)]);
  // Looks at all depths and at hidden properties too, since an error's stack and cause aren't
  // enumerable.
  expect(inspect(records.errors, { depth: null, showHidden: true })).not.toMatch(SECRETS);
});

test("a report that can't be made doesn't disturb its caller", () => {
  // Fails as soon as `reportable` reads the message, before there is anything to send.
  const broken = {
    get message() {
      throw new Error("Broken");
    },
  };

  expect(() => notifyCrashMonitor(broken)).not.toThrow();
});
