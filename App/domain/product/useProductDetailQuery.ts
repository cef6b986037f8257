/*
 * Loads one product, several, or the variants of one from the shop API and keeps the answer in the
 * query cache. The hook builds the key and hands the params to fetchDetails, which turns to
 * fetchVariants for a second request when the variants are wanted. Until an answer is there, a
 * product found in the cached lists stands in.
 */
import { ocapi } from "@domain/clients/ocapi";
import type { ShopProduct } from "@domain/clients/ocapi.types";
import { queryClient } from "@domain/queryClient";
import { type UseQueryOptions, useQuery } from "@tanstack/react-query";
import { mapOcapiProduct, type OcapiProductDetails } from "./mapOcapiProduct";
import { mapOcapiProductList, type OcapiProductList } from "./mapOcapiProductList";

type Params = {
  /** One id, or several as "(a,b)". */
  productId: string;
  expand?: string;
  /** Asks for the product's variants in its place. */
  expandDetails?: boolean;
  allImages?: boolean;
  other?: { key: string; value: string }[];
  [field: string]: unknown;
};
type Answer = ShopProduct | { data: ShopProduct[] };
/**
 * Which of the three comes back depends on the call: an array for several ids, a list for
 * expandDetails, else one product.
 */
type Details = OcapiProductDetails | OcapiProductDetails[] | OcapiProductList;
type Options = Omit<UseQueryOptions<Details>, "queryKey" | "queryFn">;
type Lists = { pages?: { products?: OcapiProductDetails[] }[] };

const EXPAND = "availability,images,prices,variations";

export const productDetailKeys = {
  lists: ["products", "list"] as const,
  details: ["products", "detail"] as const,
  // Undefined fields drop out when the key is hashed, so leaving one out and passing undefined
  // share an entry.
  detail: ({ productId, expand, expandDetails, other, allImages }: Params) =>
    [
      ...productDetailKeys.details,
      productId,
      { expand, expandDetails, other: other?.map(({ key, value }) => `${key}=${value}`), allImages },
    ] as const,
};

/** Products of the commerce shop API, for components that the content server delivers. */
export const useProductDetailQuery = (params: Params, options?: Options) =>
  useQuery<Details>({
    queryKey: productDetailKeys.detail(params),
    queryFn: () => fetchDetails(params),
    // Placeholder data isn't written to the cache, so the details are still fetched.
    placeholderData: () => listedProduct(params.productId),
    meta: { keepOnDevice: true },
    ...options,
  });

async function fetchDetails({ productId, expand = EXPAND, ...query }: Params): Promise<Details> {
  const answer = await ocapi.productDetails<Answer>(productId, { ...query, expand, all_images: true });
  // An answer for several ids returns here, so expandDetails has no effect on it.
  if ("data" in answer) return answer.data.map(mapOcapiProduct);
  const product = mapOcapiProduct(answer);
  return query.expandDetails ? fetchVariants(product) : product;
}

async function fetchVariants({ variants = [] }: OcapiProductDetails): Promise<OcapiProductList> {
  // Without variants the id would be "()", so no request is made.
  if (variants.length === 0) return { products: [] };
  // Variants a and b become "(a,b)", which the API answers as a list.
  const productId = `(${variants.map((variant) => variant.product_id).join(",")})`;
  const query = { productId, expand: EXPAND, expandDetails: false, all_images: false };
  return mapOcapiProductList(await ocapi.productDetails<{ data: ShopProduct[] }>(productId, query));
}

/** The product as a list has shown it, until its details are here. */
const listedProduct = (id: string) =>
  queryClient
    .getQueriesData<Lists>({ queryKey: productDetailKeys.lists })
    .flatMap(([, lists]) => lists?.pages ?? [])
    .flatMap(({ products }) => products ?? [])
    .find((product) => product.id === id);
