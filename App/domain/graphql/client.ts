import { ApolloClient, ApolloLink, HttpLink } from "@apollo/client";
import { SetContextLink } from "@apollo/client/link/context";
import { PersistedQueryLink } from "@apollo/client/link/persisted-queries";
import AppConfig, { getEnvironmentValues } from "@config/appConfig";
import { getRemoteConfigValue } from "@config/remoteConfig";
import { settings } from "@config/settings";
import { sha256 } from "@lib/pure/sha256";
import { fetchWithTimeout } from "@platform/fetchWithTimeout";
import { finalize } from "rxjs";
import { currentCustomer } from "../clients/asker";
import { openedBearer, storedBearer } from "../clients/bearer";
import { beginRequest } from "../whenQuiet";
import { apolloCache } from "./cache";
import { judgingLink } from "./judgingLink";
import { renewalLink } from "./renewalLink";
import { graphql } from "./runningClient";

export { apolloCache } from "./cache";

/** What waits for the screen in front waits for these answers, too. */
const noted = new ApolloLink((operation, forward) => forward(operation).pipe(finalize(beginRequest())));

/** Also runs for an operation that is sent again, which so carries the new token. */
const authorization = new SetContextLink(async ({ headers, customerId }, { operationName }) => {
  const begunBy = customerId ?? currentCustomer();
  const bearer = await (operationName === "Login" ? storedBearer() : openedBearer());
  return {
    customerId: begunBy ?? currentCustomer(),
    headers: { ...headers, authorization: bearer ?? "" },
  };
});

/** The headers tell our own `fetch` below; the server gets them too. */
const timeLimit = new SetContextLink(({ headers, useTimeout, customTimeout }) => ({
  headers: {
    ...headers,
    ...(useTimeout && { "x-use-timeout": "true" }),
    ...(useTimeout && customTimeout && { "x-custom-timeout": String(customTimeout) }),
  },
}));

/** Many servers take no address of more than 8,000 characters, and each id adds some 20. */
const LONGEST_IN_ADDRESS = 2000;

/** Addresses end up in logs: what names a card travels in the body, as a long list of ids does. */
const persistedQueries = ApolloLink.split(
  ({ variables }) =>
    "cardToken" in (variables.input ?? {}) || JSON.stringify(variables).length > LONGEST_IN_ADDRESS,
  new PersistedQueryLink({ sha256 }),
  new PersistedQueryLink({ sha256, useGETForHashedQueries: true }),
);

/** A change goes out whole: were it named first and sent then, the loss of the first answer would leave it in doubt. */
const shortened = ApolloLink.split(({ operationType }) => operationType === "query", persistedQueries);

/** The usual limit is for who asks for none. */
const httpWithin = (usualLimit: number) =>
  new HttpLink({
    uri: AppConfig.useLocalGraphQL ? settings.localGraphql : getEnvironmentValues().apolloUrl,
    fetch(url, options) {
      const headers = new Headers(options?.headers);
      const asked =
        Number(headers.get("x-custom-timeout")) || getRemoteConfigValue("GRAPHQL_DEFAULT_TIMEOUT");
      return fetchWithTimeout(url, options, headers.has("x-use-timeout") ? Number(asked) : usualLimit);
    },
  });

/** A bank may take two minutes for a payment. To give up before it answers would leave the holder in doubt. */
const http = ApolloLink.split(
  ({ operationName }) => /Payment/.test(operationName ?? ""),
  httpWithin(150_000),
  httpWithin(60_000),
);

export const apolloClient = new ApolloClient({
  cache: apolloCache,
  devtools: { enabled: false },
  link: ApolloLink.from([
    noted,
    renewalLink,
    authorization,
    timeLimit,
    ...(AppConfig.useLocalGraphQL ? [] : [shortened]),
    judgingLink,
    http,
  ]),
});
graphql.client = apolloClient;
