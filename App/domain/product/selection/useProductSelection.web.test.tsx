/*
 * Runs useProductSelection against a sandbox in place of the storefront, with a sample dress
 * loaded anew before each test. A test renders the hook, chooses values through its callbacks and
 * reads the product, pictures and chosen codes from the current result. Faults make the storefront
 * fail, lag or leave fields out, which shows what the product's own variants can supply and which
 * answers still count. An act that returns the promise of a choice waits for the answer, while one
 * that voids it looks at the state in between.
 */
import "@locales/i18n";
import { apolloClient } from "@domain/graphql/client";
import { GetProductDocument } from "@domain/graphql/documents.generated";
import type { Product, ProductVariant } from "@domain/product/Product";
import { getVariationAvailability } from "@domain/product/variations";
import { act, renderHook, waitFor } from "@testing-library/react";
import { sampleIds } from "../../../../sandbox/store/catalogue/sampleIds.ts";
import { openSandbox, type Sandbox } from "../../../../scripts/jest/sandbox";
import { signIn } from "../../../../scripts/jest/signIn";
import { useProductSelection } from "./useProductSelection";

let sandbox: Sandbox;
let dress: Product;
/**
 * The URLs requested since the dress was loaded, oldest first.
 */
let asked: URL[];

async function load(id: string) {
  const { data } = await apolloClient.query({ query: GetProductDocument, variables: { input: { id } } });
  return data?.getProduct as Product;
}

// The dress is loaded before fetch is wrapped, so asked[0] is the first request that the test
// itself causes.
beforeEach(async () => {
  sandbox = openSandbox();
  await signIn(sandbox);
  dress = await load(sampleIds.master);
  asked = [];
  const answer = globalThis.fetch;
  globalThis.fetch = (input, init) => {
    asked.push(new URL(new Request(input, init).url));
    return answer(input, init);
  };
});

/**
 * The initial props stay the same object, so a new render doesn't look like a new product to the
 * hook.
 */
const start = (product = dress, more?: { variantId?: string }) =>
  renderHook((given: Parameters<typeof useProductSelection>[0]) => useProductSelection(given), {
    initialProps: { product, mapToMaster: true, ...more },
  }).result;

type Selection = ReturnType<typeof start>;

/**
 * Looks in the product as it is now, since its values are renewed with each choice. It returns
 * that product too, because the callbacks take it as the one chosen from. A missing code throws
 * here instead of passing undefined on.
 */
function find({ current }: Selection, type: string, code: string) {
  const attribute = current.selectedProduct?.variationAttributes?.find((one) => one.type === type);
  const value = attribute?.values?.find((one) => one.value === code);
  if (!value || !current.selectedProduct) throw new Error(`No ${type} ${code}`);
  return [value, current.selectedProduct] as const;
}

const choose = (selection: Selection, type: string, code: string) =>
  selection.current.onVariationAttributeSelect(type, ...find(selection, type, code));

/**
 * The availability only fills the callback's signature: the hook doesn't read it.
 */
function chooseInSheet(selection: Selection, type: string, code: string) {
  const [value, product] = find(selection, type, code);
  const chosen = { ...selection.current.selectedVariationAttributes, [type]: value };
  const availability = getVariationAvailability(product.variants ?? [], chosen);
  return selection.current.onSelect(value, availability, product);
}

/**
 * The order is that in which the types were put into the selection, so the expected lists depend
 * on it.
 */
const codes = ({ current }: Selection) =>
  Object.entries(current.selectedVariationAttributes).map(([type, { value }]) => `${type} ${value}`);

test("the storefront turns the chosen values into a variant, and the size guide stays", async () => {
  const selection = start();
  expect(codes(selection)).toEqual(["color coral"]);

  await act(() => choose(selection, "size1", "XG"));
  // Comparing the whole list also fails on an additional parameter or another order.
  expect([...(asked[0]?.searchParams ?? [])]).toEqual([
    ["pid", sampleIds.master],
    ["quantity", "1"],
    [`dwvar_${sampleIds.master}_color`, "coral"],
    [`dwvar_${sampleIds.master}_size1`, "XG"],
  ]);
  expect(selection.current.selectedProduct).toMatchObject({
    productType: { master: false, variant: true },
    prices: { sales: { value: 1192 } },
  });
  expect(selection.current.selectedProduct?.variationAttributes?.[1]?.sizeGuide).toHaveLength(5);
});

test("names that the storefront leaves out stay, and the id tells whether it is a variant", async () => {
  // Only strings and booleans are matched, so a productType that is an object stays. Taking out
  // the last field of an object leaves a comma before the brace, which the next line removes:
  // {"id":"1","selectable":true} becomes {"id":"1",} and then {"id":"1"}.
  const untold = /"(displayName|displayValue|selectable|productType)":("[^"]*"|true|false),?/g;
  const spoil = (answer: string) => answer.replaceAll(untold, "").replaceAll(",}", "}");
  sandbox.faults.add({ service: "storefront", spoil });
  const selection = start();
  // A function, because the attributes have to be read anew after each choice.
  const names = () =>
    selection.current.selectedProduct?.variationAttributes?.map(({ name, values }) => [
      name,
      values?.map((value) => value.name),
    ]);
  const before = names();
  await act(() => choose(selection, "color", "marino"));
  expect(selection.current.selectedProduct?.productType).toMatchObject({ master: true, variant: false });
  await act(() => choose(selection, "size1", "XG"));
  expect(selection.current.selectedProduct?.productType).toMatchObject({ master: false, variant: true });
  expect(names()).toEqual(before);
});

test("a choice shows at once; only the newest answer counts, however late an older one comes", async () => {
  const selection = start();
  sandbox.faults.add({ service: "storefront", delay: 80, times: 1 });
  // The promise is voided, so act returns while the delayed answer is still on its way.
  await act(async () => void choose(selection, "color", "marino"));
  expect(codes(selection)).toEqual(["color marino"]);
  expect(selection.current.variationLoading).toBe(true);

  await act(() => choose(selection, "color", "marfil"));
  expect(selection.current.variationLoading).toBe(false);
  // By now the answer delayed by 80 ms has come. Its question is no longer the current one, so
  // settle leaves the selection as it is.
  await act(() => new Promise((resolve) => setTimeout(resolve, 120)));
  expect(selection.current.images[0]).toContain("/marfil/");
});

test("a silent storefront holds a choice up for five seconds, and its late answer still counts", async () => {
  const selection = start();
  const ask = globalThis.fetch;
  const silence = Promise.withResolvers<void>();
  globalThis.fetch = (...request) => silence.promise.then(() => ask(...request));
  // The clock has to be faked before the choice, which starts its timer at once.
  jest.useFakeTimers();
  let chosen: Promise<void> | undefined;
  act(() => {
    chosen = choose(selection, "color", "marino");
  });
  expect(selection.current.variationLoading).toBe(true);
  // The timer calls settle without an answer: the wait ends, but the question stays open, so that
  // the late answer is still accepted.
  act(() => jest.advanceTimersByTime(5000));
  jest.useRealTimers();
  expect(selection.current.variationLoading).toBe(false);

  silence.resolve();
  // The choice ends only with its answer, which the released request now brings.
  await act(() => chosen);
  expect(selection.current.images[0]).toContain("/marino/");
});

test.each([
  ["fails", { status: 503 }],
  ["is slow", { delay: 50 }],
])("while the storefront %s, the product is the chosen variant at its own price", async (_, fault) => {
  const selection = start();
  const { images } = selection.current;
  sandbox.faults.add({ service: "storefront", ...fault });
  // This first choice is waited for, so the next one starts from a product that has already been
  // through a failed or slow answer.
  await act(() => choose(selection, "size1", "M"));
  // Not waited for: what follows is the product made from its own list of variants, before the
  // storefront has had its say.
  await act(async () => void choose(selection, "size1", "XG"));
  const variant = dress.variants?.find(({ values }) => values?.color === "coral" && values.size1 === "XG");
  expect(selection.current.selectedProduct).toMatchObject({
    id: variant?.productId,
    prices: { sales: { value: 1192 }, list: { value: 1490 } },
    availability: { ats: 2 },
  });
  expect(selection.current.images).toEqual(images);
  // Lets the last update happen within the test.
  await waitFor(() => expect(selection.current.variationLoading).toBe(false));
});

test("without the storefront a colour shows in the picture that the product came with", async () => {
  const selection = start();
  sandbox.faults.add({ service: "storefront", status: 503 });
  await act(() => choose(selection, "color", "marino"));
  // The second failure must not lose the colour: inColor leaves a product alone that already has
  // one of the colour's pictures.
  await act(() => choose(selection, "size1", "M"));
  expect(selection.current.images).toEqual([expect.stringContaining("/marino/")]);
});

test.each([
  ["has", 0],
  ["hasn't", 1],
])("newer prices reach a choice that the storefront %s answered", async (_, failures) => {
  // Rendered without mapToMaster, and with rerender at hand to give the hook a newer product.
  const { result, rerender } = renderHook(useProductSelection, { initialProps: { product: dress } });
  if (failures) sandbox.faults.add({ service: "storefront", status: 503, times: failures });
  await act(() => choose(result, "size1", "M"));
  const { images } = result.current;
  const newer = (one: ProductVariant) => ({
    ...one,
    availability: one.availability && { ...one.availability, productSales: 999, productDiscount: 0 },
  });
  const averageDeliveryTime = [{ __typename: "DeliveryTime" as const, type: "HOME", text: "mañana" }];
  const variants = dress.variants?.map(newer) ?? null;
  // A new object with the same id, so the choice is kept. Prices come from the newer variants and
  // the delivery time from the newer product, while pictures and attributes stay those of the
  // choice.
  rerender({ product: { ...dress, variants, averageDeliveryTime } });
  expect(codes(result)).toEqual(["color coral", "size1 M"]);
  expect(result.current).toMatchObject({
    images,
    selectedProduct: { prices: { sales: { value: 999 } }, averageDeliveryTime },
  });
});

test("the sheet goes on to the next attribute, also when the first choice has renewed them all", async () => {
  const selection = start();
  // This attribute is the one the dress was loaded with. The choice of a size renews the
  // attributes, and the sheet still has to find its place among them.
  act(() => selection.current.setSheetVariationAttribute(dress.variationAttributes?.[0]));
  await act(() => choose(selection, "size1", "M"));
  await act(() => chooseInSheet(selection, "color", "marino"));
  expect(selection.current.sheetVariationAttribute?.type).toBe("size1");
  // The first size has no step back, although the colour comes before it.
  expect(selection.current.onBackPress).toBeUndefined();
});

test("a size that is sold out in the sheet doesn't spoil the next choice on the page", async () => {
  const selection = start();
  await act(() => chooseInSheet(selection, "size1", "G"));
  expect(selection.current.outOfStock).toBe(true);
  // The choice is made from the product as the sold-out size left it, so its missing stock must
  // not carry over to M.
  await act(() => choose(selection, "size1", "M"));
  expect(selection.current.outOfStock).toBe(false);
});

test("what is chosen stays when the same product comes again", async () => {
  const { result, rerender } = renderHook(useProductSelection, { initialProps: { product: dress } });
  await act(() => choose(result, "color", "marino"));
  // The copy differs only by identity, which is enough for the hook to look at what it is given
  // again.
  rerender({ product: { ...dress } });
  expect(codes(result)).toEqual(["color marino"]);
  expect(result.current.images[0]).toContain("/marino/");
});

test("another product takes over neither values nor a late answer", async () => {
  const plain = await load(sampleIds.colourOnly);
  const { result, rerender } = renderHook(useProductSelection, { initialProps: { product: dress } });
  await act(() => choose(result, "size1", "M"));
  sandbox.faults.add({ service: "storefront", delay: 50, times: 1 });
  await act(async () => void choose(result, "size1", "CH"));
  // The other id drops the values and the open question, so the wait ends at once.
  rerender({ product: plain });
  await waitFor(() => expect(result.current.variationLoading).toBe(false));
  // Outlasts the delay of 50 ms, so the answer for the dress has come and been ignored.
  await act(() => new Promise((resolve) => setTimeout(resolve, 80)));
  expect(result.current.selectedProduct?.name).toBe(plain.name);
  expect(codes(result).map((code) => code.split(" ")[0])).toEqual(["color"]);
});

// With "26" as the code of each colour and size, only the attribute's type can tell them apart.
// The null for size2 chooses nothing.
test("a variant's values are chosen, each in its own attribute though the codes are alike", () => {
  const [colors, sizes] = dress.variationAttributes ?? [];
  const recode = (attribute: typeof colors) =>
    attribute && { ...attribute, values: attribute.values?.map((one) => ({ ...one, value: "26" })) ?? null };
  const [variant] = dress.variants ?? [];
  const product = {
    ...dress,
    variationAttributes: [recode(colors), recode(sizes)].filter((one) => one !== undefined),
    variants: [{ ...variant, values: { color: "26", size1: "26", size2: null } }],
  } as Product;
  const selection = start(product, { variantId: variant?.productId });
  // The types are compared, since the codes would be equal even if a colour had been taken for the
  // size.
  expect(Object.values(selection.current.selectedVariationAttributes).map(({ type }) => type)).toEqual([
    "color",
    "size1",
  ]);
});
