import type { TypedDocumentNode } from "@apollo/client";
import { getEnvironmentValues } from "@config/appConfig";
import { judge, type Shape } from "@lib/shapes";
import { fetchWithTimeout } from "@platform/fetchWithTimeout";
import { type GraphQLFormattedError, print } from "graphql";
import { GetTokenDocument, Guest_LoginDocument } from "../graphql/operations.generated";
import { renewedCredentials, type SessionCredentials, sessionCredentials } from "./storedSession";

/** Every request that needs a session waits for one of these. */
export const LONGEST_WAIT = 20_000;

/** Its answer counts also when nobody waits any longer, since a refresh token works once. */
const LONGEST_REFRESH = 120_000;

type Answer = { data?: Record<string, unknown> | null; errors?: GraphQLFormattedError[] };

export async function requestRefresh(session: SessionCredentials): Promise<SessionCredentials | undefined> {
  const input = { id: session.id, refreshToken: session.refreshToken };
  const renewed = await ask(GetTokenDocument, { input }, renewedCredentials, LONGEST_REFRESH);
  return renewed && { ...session, ...renewed };
}

export const requestGuestLogin = (guestLoginId: string) =>
  ask(Guest_LoginDocument, { guestLoginId }, sessionCredentials);

/** Past the GraphQL client, whose operations may all be waiting for this answer. */
async function ask<Data, Variables, Credentials>(
  document: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  shape: Shape<Credentials>,
  longestWait = LONGEST_WAIT,
) {
  const request = {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ query: print(document), variables }),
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
