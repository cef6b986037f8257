/*
 * Checks that the shop's pictures can be drawn, both for the catalogue and for each address that
 * the remote content mentions. It also pins down widths, unknown names and colours. All tests
 * share one sandbox, and `ask` strips the origin so that full addresses work as paths.
 */
import { readDrawing } from "../pictures/drawings.ts";
import { createSandbox } from "../server.ts";
import { remoteBanners } from "./content/banners.ts";
import { remoteScreen } from "./content/screens.ts";

const ORIGIN = "http://sandbox.test";
const { app, world } = createSandbox(ORIGIN);
const ask = (path: string) => app.request(path.replace(ORIGIN, ""));

/** Width and height stand at the start of a PNG. */
async function sizeOf(path: string) {
  const response = await ask(path);
  expect(response.headers.get("content-type")).toBe("image/png");
  // The signature, chunk length and chunk type take 16 bytes; width and height follow as
  // big-endian numbers, which is how getUint32 reads by default.
  const view = new DataView(await response.arrayBuffer());
  return [view.getUint32(16), view.getUint32(20)];
}

test("every product has a drawing", async () => {
  const drawings = new Set([...world.catalogue.products.values()].map(({ drawing }) => drawing));
  // Names travel with their results, so a failure lists the drawings that are missing.
  const found = await Promise.all(
    [...drawings].map(async (name) => [name, Boolean(await readDrawing(name))]),
  );
  expect(found.filter(([, exists]) => !exists)).toEqual([]);
});

test("every picture that the content names can be drawn", async () => {
  const screens = ["CreditDashboard", "CreditLogin", "Voucher"];
  // Turned into one string, the content can be searched for addresses at any depth without knowing
  // its structure.
  const content = JSON.stringify([
    remoteBanners(world, () => 0),
    ...screens.map((name) => remoteScreen(world, () => 0, name)),
  ]);
  const addresses = new Set(content.match(/\/pictures\/[\w/-]+\.png/g));
  // Without this lower bound the test would pass even if the pattern found nothing.
  expect(addresses.size).toBeGreaterThan(30);
  const answers = await Promise.all(
    [...addresses].map(async (address) => [address, (await ask(`${address}?w=16`)).status]),
  );
  expect(answers.filter(([, status]) => status !== 200)).toEqual([]);
}, 30_000);

// Height follows width for a product: 200 gives 274 and 100 gives 137. Width 0 falls back to 600,
// and 90000 is cut to 1600.
test.each([
  ["/pictures/product/dress/vino/1.png?w=200", [200, 274], "the width asked for"],
  [
    "/pictures/product/dress/vino/14.png?w=100",
    [100, 137],
    "galleries are longer than the views of a product",
  ],
  ["/pictures/swatch/7a1f35.png?w=0", [600, 600], "no width"],
  ["/pictures/swatch/7a1f35.png?w=90000", [1600, 1600], "a width that would fill the memory"],
])("%s is %p pixels: %s", async (path, size) => {
  expect(await sizeOf(path)).toEqual(size);
});

// "constructor" exists on every plain object, so it catches lookups that forget to ask for own
// keys.
test.each([
  "/pictures/product/no-such-thing/base/1.png",
  "/pictures/product/dress/no-such-colour/1.png",
  "/pictures/product/dress/constructor/1.png",
  "/pictures/product/dress/vino/0.png",
  "/pictures/category/no-such-category.png",
  "/pictures/banner/no-such-banner.png",
  "/pictures/card/constructor.png",
])("%s is not found", async (path) => {
  expect((await ask(path)).status).toBe(404);
});

test("a product's colours differ, and each keeps its own picture", async () => {
  const bytes = async (colour: string) =>
    Buffer.from(await (await ask(`/pictures/product/handbag/${colour}/1.png?w=40`)).arrayBuffer());
  // Red is asked for twice alongside blue, so drawings made at the same time must not mix their
  // colours.
  const [red, blue, redAgain] = await Promise.all(["rojo", "azul", "rojo"].map(bytes));
  expect(red).toEqual(redAgain);
  expect(red).not.toEqual(blue);
});
