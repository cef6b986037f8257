/*
 * Answers the product page's question of what a product looks like with the options picked so far.
 * The query's choices are checked against the product's attributes, then narrow its SKUs, and
 * price and availability are worked out from what is left. A complete choice turns the answer from
 * the master into a single variant.
 */
import { Hono } from "hono";
import {
  attributesOf,
  attributeTypes,
  availabilityOf,
  type Chosen,
  picture,
  pricesOf,
  skusWith,
  swatch,
} from "../../store/catalogue/facts.ts";
import type { World } from "../../store/types.ts";

const PATH = "/on/demandware.store/Zurad-eruzuza-DE-Duva/es_MX/Product-Variation";

/** The product as it is with the values chosen so far: the variant, once every choice is made. */
export function productVariation(world: World) {
  const app = new Hono();
  app.get(PATH, (c) => {
    const id = c.req.query("pid") ?? "";
    const product = world.catalogue.find(id)?.product;
    if (!product) return c.json({ error: true, message: `No existe el producto ${id}.` }, 404);

    // The keys carry the id of the product found, which can differ from `pid` if that names a
    // variant. For product 123, `dwvar_123_color=marino` sets color to "marino"; an empty value
    // counts as not chosen.
    const chosen: Chosen = Object.fromEntries(
      attributeTypes.map((type) => [type, c.req.query(`dwvar_${product.id}_${type}`) || undefined]),
    );
    const attributes = attributesOf(product, chosen);
    // Attributes without a choice pass. A chosen value has to be marked as selected among the
    // attribute's values, so a colour that the product lacks ends in the 400 below.
    const isKnown = attributes.every(
      ({ type, values }) => !chosen[type] || values.some((candidate) => candidate.selected),
    );
    if (!isKnown) return c.json({ error: true, message: "Esa opción no existe." }, 400);

    const made = skusWith(product, chosen);
    const isComplete = attributes.every(({ type }) => chosen[type]);
    // `made` is empty when the complete combination doesn't exist, so `variant` is undefined then
    // too and the answer keeps the master's id and type.
    const variant = product.kind === "master" && isComplete ? made[0] : undefined;
    // Of a combination that isn't made it tells the whole product.
    const skus = made.length ? made : product.skus;
    return c.json({
      action: "Product-Variation",
      product: {
        id: variant?.id ?? product.id,
        productName: product.name,
        brand: product.brand,
        productType: variant ? "variant" : product.kind,
        price: pricesOf(skus),
        availability: availabilityOf(skus, product.showsUnits),
        images: {
          productmain: {
            large: Array.from({ length: product.pictures }, (_, index) => ({
              alt: product.name,
              title: product.name,
              url: picture(world, product, 1080, chosen.color, index + 1),
            })),
          },
        },
        variationAttributes: [
          {
            allAttributes: attributes.map(({ type, name, values }) => ({
              id: type,
              displayName: name,
              swatchable: type === "color",
              values: values.map((entry) => ({
                id: entry.id,
                value: entry.id,
                displayValue: entry.name,
                selectable: entry.orderable,
                selected: entry.selected,
                isLowStock: entry.lowStock,
                ...(entry.hex && {
                  images: { pdpswatch: { large: [{ alt: entry.name, url: swatch(world, entry.hex) }] } },
                }),
              })),
            })),
          },
        ],
      },
    });
  });
  return app;
}
