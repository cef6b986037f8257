import type { RefinementInput } from "@domain/graphql/operations.generated";

/** What a product list asks for. */
export type ProductSearchParams = {
  query?: string;
  categoryId?: string;
  /** One entry for each refinement; several values of one are joined by "|". */
  refinements?: RefinementInput[];
  sort?: string;
  /** Products a page. */
  limit?: number;
};

export const productsKeys = {
  products: ["products"] as const,
  getProductSearch: (params: ProductSearchParams) => ["products", "getProductSearch", params] as const,
  getProducts: (ids?: string[]) => ["products", "getProducts", ids] as const,
};
