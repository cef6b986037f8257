import { graphql } from "../graphql/runningClient";
import { clearQueryCache, queryClient } from "../queryClient";
import { replaceFormerSession } from "../webSession/storefrontSession";

const ignore = () => {};

/**
 * After a session's end: nothing of its user stays in a cache, nor does the storefront know them in a browser. What the
 * screens in front show is asked for again once the next session is there, or could not be opened.
 */
export async function startAfresh(openSession: () => Promise<unknown>) {
  clearQueryCache();
  const open = () => openSession().catch(ignore);
  const { client } = graphql;
  if (client) {
    const done = client.onResetStore(open);
    await client.resetStore().catch(ignore); // a query that fails tells its own screen
    done();
  } else await open();
  await Promise.all([replaceFormerSession().catch(ignore), queryClient.refetchQueries({ type: "active" })]);
}
