/*
 * Joins the resolvers of all areas into one GraphQL server behind a Hono app. The context function
 * looks up the session of each request, and signedIn refuses a resolver when there is none. All
 * queries are wrapped that way; among the mutations, those from openSessionMutations stay outside,
 * as they have to work without a session.
 */
import { readFileSync } from "node:fs";
import { createSchema, createYoga, maskError } from "graphql-yoga";
import { Hono } from "hono";
import type { World } from "../../store/types.ts";
import { type Context, signedIn } from "./context.ts";
import { paymentMutations, paymentQueries } from "./payments.ts";
import { persistedQueries } from "./persistedQueries.ts";
import { productResolvers } from "./products.ts";
import { openSessionMutations, sessionMutations, sessionQueries } from "./session.ts";
import { storeCardMutations, storeCardQueries } from "./storeCards.ts";
import { wishlistMutations, wishlistQueries } from "./wishlist.ts";

const typeDefs = readFileSync(`${import.meta.dirname}/../../schema.graphql`, "utf8");

export function graphqlServer(world: World) {
  const yoga = createYoga<object, Context>({
    schema: createSchema<Context>({
      typeDefs,
      resolvers: {
        Query: signedIn({
          ...productResolvers(world),
          ...sessionQueries(world),
          ...wishlistQueries(world),
          ...storeCardQueries(world),
          ...paymentQueries(world),
        }),
        Mutation: {
          ...openSessionMutations(world),
          ...signedIn({
            ...sessionMutations(world),
            ...wishlistMutations(world),
            ...storeCardMutations(world),
            ...paymentMutations(world),
          }),
        },
      },
    }),
    // An unknown or missing token isn't refused here: the session is just undefined, and signedIn
    // decides.
    context: ({ request }) => ({ session: world.sessions.of(request.headers.get("authorization")) }),
    plugins: [persistedQueries()],
    graphqlEndpoint: "*", // wherever it is mounted
    logging: false, // requests carry passwords and card numbers
    maskedErrors: {
      maskError(error, message) {
        // Calls the imported function, not this method. It returns deliberate GraphQLErrors, such
        // as refusals, unchanged; an unexpected error is replaced by a general message, so its
        // cause is logged here.
        const masked = maskError(error, message);
        if (masked !== error) console.error((error as { originalError?: unknown }).originalError ?? error);
        return masked;
      },
    },
    landingPage: false,
    graphiql: false,
    cors: false,
    multipart: false,
    requestId: false,
  });
  return new Hono().on(["GET", "POST"], "*", ({ req }) => yoga.fetch(req.raw, {}));
}
