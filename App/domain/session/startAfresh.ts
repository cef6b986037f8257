import { apolloClient } from "../graphql/client";
import { clearQueryCache, queryClient } from "../queryClient";

const ignore = () => {};

/**
 * After a session's end: nothing of its user stays in a cache. What the screens in front show is asked for
 * again once the next session is there, or could not be opened.
 */
export async function startAfresh(openSession: () => Promise<unknown>) {
  clearQueryCache();
  const done = apolloClient.onResetStore(() => openSession().catch(ignore));
  await apolloClient.resetStore().catch(ignore); // a query that fails tells its own screen
  done();
  await queryClient.refetchQueries({ type: "active" });
}
