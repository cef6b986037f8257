/**
 * Fetches the products of the first screen with plain fetch calls, without the Apollo client or a
 * stored session. A guest login gives a token, and the product search that follows sends it.
 */
const ENDPOINT = `${process.env.EXPO_PUBLIC_FUNCTIONS_PRODUCTION}apolloServer/graphql`;

export type ShowcaseProduct = { id: string; name: string; brand: string; price: string; picture?: string };

type Hit = {
  productId: string;
  productName: string;
  brandName: string;
  prices: { sales: { formatted: string } | null };
  images: { link: string }[];
};

/**
 * Without a token the authorization header is an empty text, as for the guest login, which has
 * none yet.
 */
async function ask<Answer>(query: string, variables: object, token = ""): Promise<Answer> {
  const response = await fetch(ENDPOINT, {
    method: "POST",
    headers: { "content-type": "application/json", authorization: token && `Bearer ${token}` },
    body: JSON.stringify({ query, variables }),
  });
  const { data } = (await response.json()) as { data?: Answer };
  // GraphQL can report errors in a body without data, so this is tested rather than the HTTP
  // status. A body that isn't JSON has already failed above.
  if (!data) throw new Error("The shop gave no answer");
  return data;
}

/** The newest products, for the first screen. */
export async function loadShowcase(): Promise<ShowcaseProduct[]> {
  const { guestLogin } = await ask<{ guestLogin: { token: string } }>(
    "mutation ($id: ID!) { guestLogin(id: $id) { token } }",
    { id: "first-screen" },
  );
  const { productSearch } = await ask<{ productSearch: { hits: Hit[] } }>(
    `query ($input: ProductSearchInput!) { productSearch(input: $input) {
      hits { productId productName brandName prices { sales { formatted } } images { link } } } }`,
    { input: { limit: 24, offset: 0 } },
    guestLogin.token,
  );
  // A hit without a sales price gets an empty price, and one without images no picture; neither
  // drops the product.
  return productSearch.hits.map((hit) => ({
    id: hit.productId,
    name: hit.productName,
    brand: hit.brandName,
    price: hit.prices.sales?.formatted ?? "",
    picture: hit.images[0]?.link,
  }));
}
