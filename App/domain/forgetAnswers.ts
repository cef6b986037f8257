import { graphql } from "./graphql/runningClient";
import { forgetUnusedQueries, queryClient } from "./queryClient";

/**
 * Drops what servers told, on the device too; the session stays. Screens keep theirs until it is answered anew, so that
 * nobody loses their place in a list or what they are typing.
 */
export async function forgetAnswers() {
  forgetUnusedQueries();
  void graphql.client?.refetchQueries({ include: "active" }); // first: asked once its cache is empty, they would be empty, too
  await graphql.client?.cache.reset();
  await queryClient.refetchQueries({ type: "active" });
}
