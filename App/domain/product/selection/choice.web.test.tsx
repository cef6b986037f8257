/*
 * Plays a shopper on invented products and compares what the selection and details hooks show with
 * a plain lookup in the invented data. `invent` makes a product, `productOf` puts it into the
 * app's form, and `answerOf` plays the storefront behind a replaced fetch. Answers are held back
 * and then released in random order, some as failures, so the shown product has to be right
 * before, between and after them. The chances come from one seeded generator, so a failing run can
 * be repeated.
 */
import "@locales/i18n";
import type { Product, ProductVariant, VariationValue } from "@domain/product/Product";
import { useProductDetails } from "@domain/product/useProductDetails";
import { act, renderHook } from "@testing-library/react";
import { createRandom, type Random } from "../../../../sandbox/store/random.ts";
import { attributeToChoose, canBeChosen } from "./choice";
import { useProductSelection } from "./useProductSelection";

const MASTER = "100";
type Codes = Record<string, string>;
type Variant = { id: string; codes: Codes; price: number; stock: number };

/** Of all that its attributes could make, a product has some; a few of these are sold out. */
function invent(random: Random) {
  // The shuffle lets the colour stand anywhere in the order, or drop out when fewer than four
  // types are taken.
  const types = ["color", "size", "size1", "size2"].sort(() => random.next() - 0.5);
  const attributes = types.slice(0, random.whole(1, 4)).map((type) => ({
    type,
    codes: ["1", "2", "3"].slice(0, random.whole(1, 3)),
  }));
  // Each attribute multiplies the combinations made so far: two colours and three sizes take the
  // single empty start to 2 and then to 6.
  const all = attributes.reduce<Codes[]>(
    (made, { type, codes }) => made.flatMap((one) => codes.map((code) => ({ ...one, [type]: code }))),
    [{}],
  );
  // The first combination is always kept and always in stock, so there is something to buy in each
  // product; the pick of a target further down relies on it.
  const variants = all
    .filter((_, index) => index === 0 || random.chance(0.4))
    .map((codes, index) => ({
      id: `${MASTER}${index + 1}`,
      codes,
      price: 100 + index,
      stock: index === 0 || random.chance(0.7) ? 9 : 0,
    }));
  // A value that no kept variant has is taken out, so each value on offer belongs to at least one
  // variant.
  const isMade = (type: string) => (code: string) => variants.some(({ codes }) => codes[type] === code);
  return {
    attributes: attributes.map(({ type, codes }) => ({ type, codes: codes.filter(isMade(type)) })),
    variants,
  };
}
type Invented = ReturnType<typeof invent>;

const availability = ({ stock, price }: Variant) => ({
  type: stock ? "instock" : "outofstock",
  ats: stock,
  productPrice: price,
  productSales: price,
  productDiscount: 0,
});

/**
 * The master's prices run from 100 to one more than the dearest variant, so details that still
 * show this range can't pass for those of a single variant.
 */
const productOf = ({ attributes, variants }: Invented) =>
  ({
    __typename: "Product",
    id: MASTER,
    master: { masterId: MASTER },
    productType: { master: true },
    availability: { type: "instock", ats: 9 },
    prices: { sales: { value: 100 }, salesMax: { value: 100 + variants.length } },
    variationAttributes: attributes.map(({ type, codes }) => ({
      id: type,
      type,
      isSwatchable: type === "color",
      values: codes.map((code) => ({
        type,
        value: code,
        orderable: true,
        variants: variants.filter((one) => one.codes[type] === code).map(({ id }) => id),
      })),
    })),
    variants: variants.map((variant) => ({
      productId: variant.id,
      // The server has no name for the attribute "size".
      values: { color: null, size1: null, size2: null, ...variant.codes, size: undefined },
      price: variant.price,
      availability: availability(variant),
    })) as unknown as ProductVariant[],
  }) as unknown as Product;

/**
 * Only the chosen types are compared: an empty choice fits every variant.
 */
const has = ({ codes }: Variant, chosen: Codes) =>
  Object.entries(chosen).every(([type, code]) => codes[type] === code);

/** As the storefront answers: with the variant, or, where there is none, with the whole product. */
function answerOf({ attributes, variants }: Invented, url: URL) {
  const codes = Object.fromEntries(
    attributes.flatMap(({ type }) => {
      const code = url.searchParams.get(`dwvar_${MASTER}_${type}`);
      return code ? [[type, code]] : [];
    }),
  );
  // An unfinished choice gets the master, even if just one variant would still fit.
  const isComplete = attributes.every(({ type }) => codes[type]);
  const variant = isComplete ? variants.find((one) => has(one, codes)) : undefined;
  // A combination that isn't made is answered as a master in stock, so the app can't learn from
  // the stock told here that it is sold out. A value is selectable if a variant in stock has it
  // beside the other codes sent: with M chosen, Rojo needs a red M in stock.
  return {
    id: variant?.id ?? MASTER,
    productType: variant ? "variant" : "master",
    price: { sales: { value: variant?.price ?? 100 } },
    availability: variant
      ? { type: availability(variant).type, ats: variant.stock }
      : { type: "instock", ats: 9 },
    variationAttributes: [
      {
        allAttributes: attributes.map(({ type, codes: all }) => ({
          id: type,
          swatchable: type === "color",
          values: all.map((code) => ({
            value: code,
            selectable: variants.some((one) => one.stock > 0 && has(one, { ...codes, [type]: code })),
          })),
        })),
      },
    ],
  };
}

test("after hundreds of quick choices bag, hearts and price are those of what is chosen, and nothing is a dead end", async () => {
  const random = createRandom(5);
  // Collects which kinds of state the rounds have reached; the last check fails if one of the four
  // never came up, as its rules would then be untested.
  const outcomes = new Set<string>();

  for (let round = 0; round < 40; round++) {
    const invented = invent(random);
    const { attributes, variants } = invented;
    /** Answers on their way; they come in any order, or not at all. */
    const awaited: (() => void)[] = [];
    globalThis.fetch = (input) =>
      new Promise((resolve, reject) => {
        // The answer is fixed by the address at the time of asking, so one released late still
        // tells of an earlier choice.
        const product = answerOf(invented, new URL(String(input)));
        const isLost = random.chance(0.3);
        awaited.push(() => (isLost ? reject(new Error("No answer")) : resolve(Response.json({ product }))));
      });
    const product = productOf(invented);
    // Both hooks run in one render, so the details belong to the very product that is checked
    // beside them.
    const { result, unmount } = renderHook(() => {
      const selection = useProductSelection({ product, mapToMaster: variants.length > 1 });
      return { ...selection, details: useProductDetails(selection.selectedProduct) };
    });

    /** What a shopper can press. */
    const canPress = (type: string, value: VariationValue) =>
      type === "color" ||
      canBeChosen(product.variants, result.current.selectedVariationAttributes, type, value);
    // Read afresh from the shown product, because `orderable` changes with each choice.
    const valuesOf = (type: string) =>
      result.current.selectedProduct?.variationAttributes?.find((one) => one.type === type)?.values ?? [];
    const press = (type: string, value: VariationValue) =>
      act(async () => {
        // Not awaited: the request behind it stays open until `answer` releases it, and waiting
        // here could block the test.
        void result.current.onVariationAttributeSelect(
          type,
          value,
          result.current.selectedProduct as Product,
        );
      });
    const answer = () =>
      act(async () => {
        awaited.splice(random.whole(0, awaited.length - 1), 1)[0]?.();
        // A timer runs after the promise callbacks that are already queued, so the hook can take
        // in the answer before `act` ends.
        await new Promise((resolve) => setTimeout(resolve));
      });

    const check = () => {
      const {
        selectedProduct: shown,
        selectedVariationAttributes: chosen,
        outOfStock,
        details,
      } = result.current;
      const codes = Object.fromEntries(Object.entries(chosen).map(([type, one]) => [type, one.value ?? ""]));
      const isComplete = attributes.every(({ type }) => codes[type]);
      expect(Boolean(attributeToChoose(shown, chosen))).toBe(!isComplete);
      const meant = isComplete ? variants.find((one) => has(one, codes)) : undefined;
      // An unfinished choice and a finished one that isn't made both show the master; only the
      // second has to be out of stock.
      expect(shown?.id).toBe(meant?.id ?? MASTER);
      if (isComplete) expect(outOfStock).toBe(!meant?.stock);
      if (meant) expect([details.discount, details.discountMax]).toEqual([meant.price, meant.price]);
      outcomes.add(isComplete ? (meant ? (meant.stock ? "bought" : "sold out") : "not made") : "due");
    };

    check();
    for (let choice = 0; choice < 8; choice++) {
      const { type } = random.pick(attributes);
      const value = random.pick(valuesOf(type));
      if (canPress(type, value)) await press(type, value);
      check();
      // Some answers are left waiting on purpose, so that they can arrive after later choices.
      while (awaited.length && random.chance(0.5)) await answer();
      check();
    }

    const target = random.pick(variants.filter(({ stock }) => stock));
    // Puts the colour first and leaves the others in their order, since sort is stable.
    const inTurn = attributes.toSorted(
      (one, other) => Number(other.type === "color") - Number(one.type === "color"),
    );
    // Choosing one size can drop another, as `choiceWith` does, so a second pass sets again what
    // the first one lost.
    for (const { type } of [...inTurn, ...inTurn]) {
      const value = valuesOf(type).find((one) => one.value === target.codes[type]);
      // Wherever the random choices have led, each step towards a variant in stock has to be open.
      if (!value || !canPress(type, value)) throw new Error(`${type} ${value?.value} can't be pressed`);
      await press(type, value);
      check();
    }
    // The target has to be shown while answers may still be due; the check after the loop makes
    // sure that late ones don't replace it.
    expect(result.current.selectedProduct?.id).toBe(target.id);
    while (awaited.length) await answer();
    check();
    unmount();
  }
  expect(outcomes).toEqual(new Set(["bought", "sold out", "not made", "due"]));
});
