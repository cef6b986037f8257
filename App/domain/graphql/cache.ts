import { InMemoryCache } from "@apollo/client";
import { cacheSizes } from "@apollo/client/utilities";
import type { GetMarvosaCardTransactionsQuery } from "./operations.generated";

type Page = NonNullable<GetMarvosaCardTransactionsQuery["getMarvosaCardTransactions"]>;
type Transaction = NonNullable<Page["transactions"]>[number];

// What the cache works out to read its answers is ten times as large as they are. This is enough for a dozen products
// whose screens lie over one another; with less, each answer would read all of them anew.
cacheSizes["inMemoryCache.executeSelectionSet"] = 2000;
cacheSizes["inMemoryCache.executeSubSelectedArray"] = 500;

export const apolloCache = new InMemoryCache({
  // Only products are shared between answers. Their colours have ids too, but "green" is in many of them:
  // kept by id, all green products would show the pictures of the last.
  dataIdFromObject: () => undefined,
  typePolicies: {
    Product: { keyFields: ["id", "alternativeId"] },
    Query: {
      fields: {
        getMarvosaCardTransactions: {
          keyArgs: ["input", ["cardToken"], "reference"],
          merge: (held: Page | undefined, incoming: Page) => ({
            ...incoming,
            transactions: join(held?.transactions, incoming.transactions),
          }),
        },
      },
    },
  },
});

/** A movement that comes again takes its old place, as it is now: refetching doubles nothing. */
function join(held: Page["transactions"] | undefined, incoming: Page["transactions"]) {
  const all = new Map<unknown, Transaction>();
  for (const transaction of [...(held ?? []), ...(incoming ?? [])]) {
    all.set(transaction.reference ?? transaction, transaction);
  }
  return [...all.values()];
}
