/*
 * Answers two reads over the world's places, a paged list around a point and a single store by its
 * id.
 */
import { Hono } from "hono";
import type { World } from "../../store/types.ts";
import { fault, page } from "./fault.ts";

/** Stores near a point; the older client asks the catalogue service for them. */
export function storeService(world: World) {
  const app = new Hono();

  app.get("/", (c) => {
    const [latitude, longitude] = [c.req.query("latitude"), c.req.query("longitude")].map(Number);
    const hasPoint = Boolean(c.req.query("latitude") && c.req.query("longitude"));
    if (!hasPoint) return c.json({ _v: "21.2", count: 0, start: 0, total: 0 });
    // The negated form also refuses NaN, which a coordinate that is no number turns into. The
    // defaults 91 and 181 lie just outside the valid ranges.
    if (!(Math.abs(latitude ?? 91) <= 90 && Math.abs(longitude ?? 181) <= 180)) {
      return fault(c, 400, "InvalidLatitudeLongitudeException", "Las coordenadas no son válidas.");
    }
    // A missing, zero or non-numeric distance sets no limit.
    const farthest = Number(c.req.query("max_distance")) || Number.POSITIVE_INFINITY;
    const stores = world.places
      .near(latitude ?? 0, longitude ?? 0)
      .filter((store) => store.distance <= farthest)
      .map((store) => ({ ...store, distance_unit: "km" }));
    // Paging comes after the filter, so total counts just the stores within the distance.
    return c.json({ ...page(c, stores), distance_unit: "km" });
  });

  app.get("/:id", (c) => {
    const store = world.places.all.find((candidate) => candidate.id === c.req.param("id"));
    return store ? c.json(store) : fault(c, 404, "StoreNotFoundException", "La tienda no existe.");
  });

  return app;
}
