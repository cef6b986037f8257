import { getEnvironmentValues } from "@config/appConfig";
import { judge, type Shape } from "@lib/pure/shapes";
import { fetchWithTimeout } from "@platform/fetchWithTimeout";
import type { GraphQLFormattedError } from "graphql";
import type {
  GetTokenMutationVariables,
  Guest_LoginMutationVariables,
} from "../graphql/operations.generated";
import { GetTokenText, Guest_LoginText } from "../graphql/sessionTexts.generated";
import { renewedCredentials, type SessionCredentials, sessionCredentials } from "./storedSession";

/** Every request that needs a session waits for one of these. */
export const LONGEST_WAIT = 20_000;

/** Its answer counts also when nobody waits any longer, since a refresh token works once. */
const LONGEST_REFRESH = 120_000;

type Answer = { data?: Record<string, unknown> | null; errors?: GraphQLFormattedError[] };

export async function requestRefresh(session: SessionCredentials): Promise<SessionCredentials | undefined> {
  const input = { id: session.id, refreshToken: session.refreshToken };
  const renewed = await ask(GetTokenText, { input }, renewedCredentials, LONGEST_REFRESH);
  return renewed && { ...session, ...renewed };
}

export const requestGuestLogin = (guestLoginId: string) =>
  ask(Guest_LoginText, { guestLoginId }, sessionCredentials);

/** Past the GraphQL client, whose operations may all be waiting for this answer. */
async function ask<Credentials>(
  query: string,
  variables: GetTokenMutationVariables | Guest_LoginMutationVariables,
  shape: Shape<Credentials>,
  longestWait = LONGEST_WAIT,
) {
  const request = {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ query, variables }),
  };
  const response = await fetchWithTimeout(getEnvironmentValues().apolloUrl, request, longestWait);
  if (!response.ok) throw new Error(`The session could not be asked for: ${response.status}`);

  const { data, errors }: Answer = await response.json();
  // A server in trouble has refused nothing: the session stays.
  const trouble = errors?.find(({ extensions }) => extensions?.code === "INTERNAL_SERVER_ERROR");
  if (trouble) throw new Error(trouble.message);
  // Each document has one field. Nothing in it is a refusal; what can't be read has refused nothing either.
  const [credentials = null] = Object.values(data ?? {});
  return credentials === null ? undefined : judge(credentials, shape);
}
