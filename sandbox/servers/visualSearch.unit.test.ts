/*
 * Sends requests straight to the sandbox's app, without a network, and checks the visual search
 * answers against the catalogue of the same world. Most checks follow the path of a client: ask
 * for the objects on a picture, then fetch the feed address found in the answer. App and world are
 * created once and shared by the tests.
 */
import { createSandbox } from "../server.ts";

const ORIGIN = "http://sandbox.test";
/**
 * Only the form counts for the server: an account of digits and a signature of 24 lower-case hex
 * digits.
 */
const SECRETS = "account_id=7801&sig=5a4db0c4e1f2a3b4c5d6e7f8";
const { app, world } = createSandbox(ORIGIN);

/**
 * Offers are absolute addresses, so the origin is cut off before the app is asked. A body makes
 * the request a POST.
 */
async function ask(path: string, body?: BodyInit) {
  const response = await app.request(
    path.replace(ORIGIN, ""),
    body === undefined ? {} : { method: "POST", body },
  );
  return { status: response.status, body: await response.json() };
}

const feed = async (offers: string) => (await ask(offers)).body.data.ads;

test("a product's picture finds products of its kind, the nearest colour first", async () => {
  const picture = `${ORIGIN}/pictures/product/handbag/rojo/1.png?w=600`;
  // The picture's address has a query of its own and must be encoded to stay one parameter.
  const address = `/visual/v1.1/offers/bb?${SECRETS}&imageUrl=${encodeURIComponent(picture)}&syte_product=camera`;
  const [[object]] = Object.values((await ask(address)).body) as [[{ offers: string }]];
  const ads = await feed(object.offers);
  expect(ads.length).toBeGreaterThan(8);
  expect(JSON.parse(ads[0].syte_colors)).toContain("Rojo");
  for (const { id } of ads) expect(world.catalogue.products.get(id)?.drawing).toBe("handbag");
  expect(ads[1].imageUrl).not.toBe(ads[0].imageUrl);
});

// With an empty colour all distances are equal, so different pictures can only come from
// inOwnColours spreading the colours. Eight is the number that lookalikes fills up to.
test.each(["flat-screen", "scent-bottle", "baby-bottle"])(
  "the first that resemble a %s all look different",
  async (thing) => {
    const ads: { imageUrl: string }[] = await feed(`${ORIGIN}/visual/v1.1/feed?thing=${thing}&colour=`);
    expect(new Set(ads.slice(0, 8).map(({ imageUrl }) => imageUrl)).size).toBe(8);
  },
);

test("a photo finds what a person wears, in the photo's colours", async () => {
  // The sandbox draws the photo itself, in a dark blue that should lead each part of the outfit to
  // "marino".
  const photo = await (await app.request("/pictures/swatch/1f2f57.png?w=60")).arrayBuffer();
  const { body } = await ask(
    `/visual/v1.1/offers/bb?${SECRETS}&payload_type=image_bin&syte_product=camera`,
    photo,
  );
  const [objects] = Object.values(body) as { offers: string; b0: number[]; b1: number[] }[][];
  expect(objects).toHaveLength(3);
  for (const { offers, b0, b1 } of objects ?? []) {
    expect([...b0, ...b1].every((share) => share >= 0 && share <= 1)).toBe(true);
    expect((await feed(offers))[0].imageUrl).toContain("/marino/");
  }
});

test("bytes that are no picture hold no objects", async () => {
  // The request is valid apart from its bytes, so the answer is an empty list and not a refusal.
  const { body } = await ask(`/visual/v1.1/offers/bb?${SECRETS}&payload_type=image_bin`, "hello");
  expect(Object.values(body)[0]).toEqual([]);
});

test("recommendations are like the products seen, and none looks the same as them or as another", async () => {
  const [seen] = [...world.catalogue.products.values()].filter(({ drawing }) => drawing === "running-shoe");
  const body = JSON.stringify({ user_uuid: "somebody", session_skus: [seen?.id] });
  const { results } = (await ask(`/visual/v1.1/personalization?${SECRETS}`, body)).body;
  expect(results.length).toBeGreaterThan(5);
  const pictures = results.map(
    (result: { original_data: { image_link: string } }) => result.original_data.image_link,
  );
  expect(pictures[0]).toContain("/running-shoe/");
  expect(new Set(pictures).size).toBe(pictures.length);
  // A picture's path holds drawing and colour, so this rules out the look of the product that was
  // seen.
  expect(pictures.join()).not.toContain(`/running-shoe/${seen?.colours[0]?.id}/`);
});

// The empty query lacks both values and gets 400, which pins the order of the two checks.
test.each([
  ["", 400],
  ["account_id=7801", 403],
  ["account_id=7801&sig=wrong", 403],
])("the credentials %p are refused with %p", async (query, status) => {
  expect((await ask(`/visual/v1.1/offers/bb?${query}&imageUrl=x`)).status).toBe(status);
});
