import { getApolloContext } from "@apollo/client/react";
import type { PropsWithChildren } from "react";
import { apolloClient } from "./client";

/** The client is large, and home can do without it: it loads with the first screen that reads it. */
const context = {
  get client() {
    return apolloClient;
  },
};

export function GraphqlProvider({ children }: PropsWithChildren) {
  const Context = getApolloContext();
  return <Context value={context}>{children}</Context>;
}
