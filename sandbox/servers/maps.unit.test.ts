/*
 * Checks the map routes through the assembled sandbox app: text and point geocoding, directions,
 * and tiles. The tests share one sandbox and only read from it. `geocode` adds a well-formed key
 * to each query, and `decodeLine` unpacks a route's encoded line so that its ends can be compared
 * with the request.
 */
import { createSandbox } from "../server.ts";

const KEY = "sandbox-maps-key-0000000000000000000000";
const { app, world } = createSandbox("http://sandbox.test");

async function geocode(query: Record<string, string>) {
  // The query is spread after the key, so a test can replace the key, as the row with an empty one
  // does.
  const response = await app.request(`/maps/api/geocode/json?${new URLSearchParams({ key: KEY, ...query })}`);
  // The HTTP status is kept as `code`, because the body has a `status` of its own that would
  // overwrite it.
  return { code: response.status, ...(await response.json()) };
}

// The rows cover missing accents and capitals, a bare district, a bare postal code, and a full
// address whose "Col." is not in the result.
test.each([
  ["guadalajara", "Guadalajara, Jal., México"],
  ["Roma Norte", "Roma Norte, 06700 Ciudad de México, CDMX, México"],
  ["06700", "06700 Ciudad de México, CDMX, México"],
  ["queretaro", "Querétaro, Qro., México"],
  [
    "Av. Hidalgo 120, Col. Americana, Guadalajara",
    "Av. Hidalgo 120, Americana, 44160 Guadalajara, Jal., México",
  ],
])("the text %p is first of all %p", async (address, line) => {
  const { status, results } = await geocode({ address, region: "mx", components: "country:MX" });
  expect([status, results[0].formatted_address]).toEqual(["OK", line]);
});

test("a suggestion that was chosen is found again as the first one", async () => {
  // Goes there and back for each known place: the address found for its point, searched as text,
  // must come first again.
  for (const { latitude, longitude } of world.places.all) {
    const here = await geocode({ latlng: `${latitude},${longitude}` });
    const line = here.results[0].formatted_address;
    const again = await geocode({ address: line, language: "es" });
    expect(again.results[0].formatted_address).toBe(line);
  }
});

test("a point's address lies on the point, with all parts that an address form reads", async () => {
  const { results } = await geocode({ latlng: "19.4326077,-99.133208" });
  expect(results[0].geometry.location).toEqual({ lat: 19.4326077, lng: -99.133208 });
  const types = results[0].address_components.flatMap((part: { types: string[] }) => part.types);
  expect(types).toEqual(
    expect.arrayContaining([
      "street_number",
      "route",
      "locality",
      "administrative_area_level_1",
      "country",
      "postal_code",
    ]),
  );
});

// Only text that isn't a coordinate pair gets 400; a valid point with nothing near it is an empty
// result with 200.
test.each([
  [{ address: "" }, 200, "ZERO_RESULTS"],
  [{ address: "xyzxyz" }, 200, "ZERO_RESULTS"],
  [{ latlng: "37.77,-122.41" }, 200, "ZERO_RESULTS"],
  [{ latlng: "north,west" }, 400, "INVALID_REQUEST"],
  [{ address: "Puebla", key: "" }, 200, "REQUEST_DENIED"],
])("%p is answered with %p and %p", async (query, code, status) => {
  expect(await geocode(query)).toMatchObject({ code, status, results: [] });
});

/** As map clients read it. */
function decodeLine(text: string) {
  // Each character less 63 carries five bits, lowest group first, and 0x20 says that more follow.
  // The lowest bit of the finished value is the sign: "E" is 6, giving 3, and "D" is 5, giving ~2
  // = -3.
  const numbers: number[] = [];
  let [value, shift] = [0, 0];
  for (const sign of text) {
    const part = sign.charCodeAt(0) - 63;
    value |= (part & 0x1f) << shift;
    shift += 5;
    if (part >= 0x20) continue;
    numbers.push(value & 1 ? ~(value >> 1) : value >> 1);
    [value, shift] = [0, 0];
  }
  // The numbers are steps from the previous point in units of 0.00001 degree, so they have to be
  // summed in order.
  let [latitude, longitude] = [0, 0];
  return Array.from({ length: numbers.length / 2 }, (_, at) => {
    latitude += numbers[2 * at] ?? 0;
    longitude += numbers[2 * at + 1] ?? 0;
    return [latitude / 1e5, longitude / 1e5];
  });
}

test("a way leads from the start to the shop, and there is none over the sea", async () => {
  const way = async (origin: string, destination: string) =>
    (
      await app.request(`/maps/api/directions/json?${new URLSearchParams({ key: KEY, origin, destination })}`)
    ).json();
  const { routes } = await way("19.4,-99.15", "19.4341,-99.1886");
  const line = decodeLine(routes[0].overview_polyline.points);
  expect([line[0], line.at(-1)]).toEqual([
    [19.4, -99.15],
    [19.4341, -99.1886],
  ]);
  // More than four points means that the way isn't just a straight line between its ends.
  expect(line.length).toBeGreaterThan(4);
  expect(await way("37.77,-122.41", "19.43,-99.18")).toEqual({ status: "ZERO_RESULTS", routes: [] });
});

// At zoom 3 column -7 wraps round to 1. Zoom 2 has rows 0 to 3, so row 4 is missing, and zoom 30
// is beyond the deepest one served.
test.each([
  ["/maps/tiles/12/920/1823.png", 200],
  ["/maps/tiles/3/-7/3.png", 200],
  ["/maps/tiles/2/1/4.png", 404],
  ["/maps/tiles/30/1/1.png", 404],
])("the tile %s is answered with %p", async (path, status) => {
  expect((await app.request(path)).status).toBe(status);
});
