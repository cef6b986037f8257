/*
 * Answers geocoding, directions and map tile requests inside the sandbox. The two JSON routes
 * check the key first, then parse coordinates with `pointFrom`, and only then search or route; an
 * undefined point becomes an INVALID_REQUEST status. Tiles need no key and are drawn as SVG and
 * rendered to PNG for each request.
 */
import { type Context, Hono } from "hono";
import { routeBetween } from "../maps/directions.ts";
import type { Point } from "../maps/gazetteer.ts";
import { addressAt, search } from "../maps/geocode.ts";
import { TILE, tileSvg } from "../maps/tiles.ts";
import { renderPng } from "../pictures/render.ts";
import type { World } from "../store/types.ts";

const DEEPEST = 20;

/** Addresses, ways and map tiles. As the real service does, it refuses with status 200 and says why in the body. */
export function mapServer(world: World) {
  return new Hono()
    .get("/api/geocode/json", (context) => {
      const refused = refusal(context);
      if (refused) return context.json({ ...refused, results: [] });
      const { latlng, address } = context.req.query();
      // Absent and malformed `latlng` both give undefined, so the next check looks at `latlng`
      // again: absent means a text search, malformed means 400. When both parameters come, the
      // point wins over the address.
      const point = latlng === undefined ? undefined : pointFrom(latlng);
      if (latlng !== undefined && !point)
        return context.json({ status: "INVALID_REQUEST", results: [] }, 400);
      const results = point ? addressAt(point) : search(address ?? "", world.places.all);
      return context.json({ status: results.length > 0 ? "OK" : "ZERO_RESULTS", results });
    })
    .get("/api/directions/json", (context) => {
      const refused = refusal(context);
      if (refused) return context.json({ ...refused, routes: [] });
      // A missing parameter takes the default "" in `pointFrom`, which has only one part and so
      // yields undefined.
      const [origin, destination] = [context.req.query("origin"), context.req.query("destination")].map(
        pointFrom,
      );
      if (!origin || !destination) return context.json({ status: "INVALID_REQUEST", routes: [] });
      const route = routeBetween(origin, destination);
      return context.json(route ? { status: "OK", routes: [route] } : { status: "ZERO_RESULTS", routes: [] });
    })
    .get("/tiles/:zoom{[0-9]+}/:column{-?[0-9]+}/:file{[0-9]+\\.png}", async (context) => {
      // parseInt stops at the dot, so "1823.png" gives row 1823.
      const [zoom, column, row] = [
        context.req.param("zoom"),
        context.req.param("column"),
        context.req.param("file"),
      ].map((part) => Number.parseInt(part, 10)) as [number, number, number];
      // A zoom has 2^zoom tiles per side. Rows end there, but columns wrap: at zoom 3, column -7
      // becomes (-7 + 8) % 8 = 1. Adding `side` is needed because % keeps the minus sign.
      const side = 2 ** zoom;
      if (zoom > DEEPEST || row >= side) return context.notFound();
      // East of the last column the world begins again.
      const png = await renderPng(tileSvg(zoom, ((column % side) + side) % side, row), TILE);
      return context.body(new Uint8Array(png), 200, {
        "content-type": "image/png",
        "cache-control": "public, max-age=86400",
      });
    });
}

function refusal(context: Context) {
  const key = context.req.query("key");
  // Returning undefined means that the request may go on.
  if (key && /^[\w-]{39}$/.test(key)) return;
  const error_message = key
    ? "The provided API key is invalid."
    : "You must use an API key to authenticate each request.";
  return { status: "REQUEST_DENIED", error_message };
}

/** From "latitude,longitude". */
function pointFrom(text = ""): Point | undefined {
  // A blank part is made NaN because Number("") is 0, which would turn "," into a real point. NaN
  // then fails both range comparisons.
  const parts = text.split(",");
  const [latitude = Number.NaN, longitude = Number.NaN] = parts.map((part) =>
    part.trim() ? Number(part) : Number.NaN,
  );
  const valid = parts.length === 2 && Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;
  return valid ? { latitude, longitude } : undefined;
}
