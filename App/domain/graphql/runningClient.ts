import type { ApolloClient } from "@apollo/client";

/** The client, once something has been asked. Before that it holds nothing that could be dropped or asked for again. */
export const graphql: { client?: ApolloClient } = {};
