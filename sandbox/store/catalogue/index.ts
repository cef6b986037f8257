/*
 * Assembles the catalogue of one world from the shelves and the sample products, and answers
 * lookups, searches and stock withdrawals on it. Everything works on the same map of products, so
 * stock taken here shows in whatever find returns afterwards.
 */
import type { Catalogue, Product, World } from "../types.ts";
import { productIdOf, takeStock } from "./product.ts";
import { promotions } from "./promotions.ts";
import { sampleProducts } from "./samples.ts";
import { createSearch } from "./search.ts";
import { fillShelves } from "./shelves.ts";

export function createCatalogue(world: World): Catalogue {
  // Read once, so that shelved and sample products are built for the same moment.
  const now = world.clock.now();
  const { categories, topLevel, products: shelved } = fillShelves(world.origin, now);
  // On an equal id the later entry wins, so a sample product replaces a shelved one.
  const products = new Map<string, Product>(
    [...shelved, ...sampleProducts(now)].map((product) => [product.id, product]),
  );
  // Most worlds of the tests never search.
  let index: ReturnType<typeof createSearch> | undefined;
  // Built at the first search or suggestion and kept for the later ones.
  const indexed = () => (index ??= createSearch({ categories, topLevel }, products));

  // Accepts a product's id or a variant's. A variant's id gives both product and sku; a product
  // with variants, asked for by its own id, comes without a sku.
  const find: Catalogue["find"] = (id) => {
    const product = products.get(productIdOf(id));
    const sku = product?.skus.find((candidate) => candidate.id === id);
    // A right prefix is not enough: an id that begins like a product's but matches none of its
    // variants gives undefined. A product without variants shares its id with its single sku, so
    // both come back.
    return product && (sku || product.id === id) ? { product, ...(sku && { sku }) } : undefined;
  };

  // Each promotion is copied, so replacing a field of one in this catalogue leaves the shared list
  // and other worlds alone.
  return {
    categories,
    products,
    promotions: new Map(promotions.map((promotion) => [promotion.id, { ...promotion }])),
    topLevel,
    find,
    search: (request) => indexed().search(request),
    suggest: (text, limit) => indexed().suggest(text, limit),
    takeStock: (skuId, count) => {
      const sku = find(skuId)?.sku;
      // Without a sku, as for an unknown id or a product whose variant is still to be chosen,
      // nothing is taken and the answer is false.
      return sku ? takeStock(sku, count) : false;
    },
  };
}
