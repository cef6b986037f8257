import type { TypedDocumentNode } from "@apollo/client";
import { getEnvironmentValues } from "@config/appConfig";
import { fetchWithTimeout } from "@platform/fetchWithTimeout";
import { type GraphQLFormattedError, print } from "graphql";
import { GetTokenDocument, Guest_LoginDocument } from "../graphql/operations.generated";

/** Every request that needs a session waits for one of these. */
export const LONGEST_WAIT = 20_000;

/** Its answer counts also when nobody waits any longer, since a refresh token works once. */
const LONGEST_REFRESH = 120_000;

type Answer<Data> = { data?: Data | null; errors?: GraphQLFormattedError[] };

export const requestRefresh = async (id: string, refreshToken: string) =>
  (await ask(GetTokenDocument, { input: { id, refreshToken } }, LONGEST_REFRESH))?.getToken;

export const requestGuestLogin = async (guestLoginId: string) =>
  (await ask(Guest_LoginDocument, { guestLoginId }))?.guestLogin;

/** Past the GraphQL client, whose operations may all be waiting for this answer. */
async function ask<Data, Variables>(
  document: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  longestWait = LONGEST_WAIT,
) {
  const request = {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ query: print(document), variables }),
  };
  const response = await fetchWithTimeout(getEnvironmentValues().apolloUrl, request, longestWait);
  if (!response.ok) throw new Error(`The session could not be asked for: ${response.status}`);

  const { data, errors }: Answer<Data> = await response.json();
  // A server in trouble has refused nothing: the session stays.
  const trouble = errors?.find(({ extensions }) => extensions?.code === "INTERNAL_SERVER_ERROR");
  if (trouble) throw new Error(trouble.message);
  return data;
}
