import { createHash } from "node:crypto";
import { GraphQLError } from "graphql";
import type { Plugin } from "graphql-yoga";

/** Clients name a document by its SHA-256 digest and send the text only when the server doesn't know it yet. */
export function persistedQueries(): Plugin {
  const texts = new Map<string, string>();
  const fail = (message: string, code: string) =>
    new GraphQLError(message, { extensions: { code, http: { status: 200 } } });
  return {
    onParams({ params, setParams }) {
      const digest = params.extensions?.persistedQuery?.sha256Hash;
      if (!digest) return;
      if (!params.query) {
        const query = texts.get(digest);
        if (!query) throw fail("PersistedQueryNotFound", "PERSISTED_QUERY_NOT_FOUND");
        setParams({ ...params, query });
      } else if (createHash("sha256").update(params.query).digest("hex") === digest) {
        texts.set(digest, params.query);
      } else {
        throw fail("PersistedQueryMismatch", "PERSISTED_QUERY_MISMATCH");
      }
    },
  };
}
