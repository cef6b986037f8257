/*
 * Refreshes the bag in order: the basket first, because its lines decide which products are asked
 * for, then their essentials and their inventory.
 */
import { startTrace, TraceName } from "@analytics/traces";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { queryClient } from "../queryClient";
import { essentialsQuery, inventoryQuery, productIdsOf } from "./basketProducts";
import { freshBasket, knownBasket } from "./basketQuery";

/** Asks for the basket and its products again. */
export async function refreshBag() {
  const trace = startTrace(TraceName.REFRESH_BAG);
  try {
    // When the basket can't be fetched, the cached one gives the ids.
    const ids = productIdsOf(await freshBasket().catch(knownBasket));
    if (ids.length === 0) return;
    await queryClient.fetchQuery({ ...essentialsQuery(ids), staleTime: 0 });
    await queryClient.fetchQuery({ ...inventoryQuery(ids), staleTime: 0 });
  } finally {
    // Stops the trace after an empty bag or a failure too.
    trace.then((running) => running.stop()).catch(notifyCrashMonitor);
  }
}
