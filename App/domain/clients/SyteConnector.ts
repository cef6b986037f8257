/*
 * Finds products that look like a picture, and asks for personal recommendations. A search has two
 * steps: a photo or a picture's address gives offers, and each offer's feed is then loaded and
 * mapped to products, of which duplicates are dropped. The account's secrets go into the query of
 * requests made by the connector's own client; feeds are fetched with plain axios from the
 * addresses that the offers name. Nothing is remembered between calls.
 */
import { listOf, number, record, type Shape, type Shaped, text } from "@lib/pure/shapes";
import { pictureBody } from "@platform/pictureBody";
import axios, { type AxiosInstance, type AxiosResponse } from "axios";
import { mapProductsFromSyte, type OfferProduct } from "./mapProductsFromSyte";
import { offerRefinements } from "./offerRefinements";

export type SyteConnectorOptions = {
  baseURL: string;
  accountId: string;
  signature: string;
  /**
   * In milliseconds. Product feeds don't heed it, as they have a limit of their own.
   */
  timeout?: number;
};

/**
 * Takes the first two numbers and ignores the rest: [0, 0.5, 1] gives [0, 0.5], while [0.2] gives
 * undefined. Comparing with undefined lets a coordinate of 0 count.
 */
const point: Shape<[number, number]> = (value) => {
  const [x, y] = listOf(number)(value) ?? [];
  return x === undefined || y === undefined ? undefined : [x, y];
};

/** A thing found on a picture: the address of its product feed, and its place in shares of the picture's size. */
const offer = record({ offers: text }, { center: point, b0: point, b1: point });
export type VisualSearchOffer = Shaped<typeof offer>;

const recommended = record(
  { id: text },
  {
    title: text,
    brand: text,
    image_link: text,
    price: text,
    sale_price: text,
    /** Lists, with commas in between. */
    syte_colors: text,
    promotion_id: text,
  },
);
/**
 * Here it only gives `getRecommendations` its type; that method passes the answer on without
 * checking it.
 */
export const recommendations = record(
  {},
  { results: listOf(record({ original_data: recommended }, { sale_badge: text })) },
);
export type Recommendations = Shaped<typeof recommendations>;

/**
 * Thrown as a bare string, not as an Error, so whoever catches it finds no `message` or stack.
 */
const SORRY = "Sorry, an error occurred. Please try again later";

/** Visual search and personal recommendations. A failed search rejects with a plain text. */
export class SyteConnector {
  private client: AxiosInstance;
  private secrets: string;

  constructor({ baseURL, accountId, signature, timeout = 30_000 }: SyteConnectorOptions) {
    // Has no question mark or ampersand around it; each address puts its own.
    this.secrets = `account_id=${accountId}&sig=${signature}`;
    this.client = axios.create({
      baseURL,
      timeout,
      headers: { "cache-control": "no-cache", "content-type": "application/json" },
    });
  }

  getSecretsParams = () => this.secrets;

  async getVisualSearchOffers({
    syteProduct = "camera",
    imageBase64,
  }: {
    syteProduct?: string;
    imageBase64: string;
  }) {
    const address = `offers/bb?${this.secrets}&payload_type=image_bin&syte_product=${syteProduct}`;
    const options = {
      headers: { "Content-Type": "image/gif" }, // whatever the picture is
      transformRequest: (body: unknown) => body, // otherwise a phone's would be sent as JSON
    };
    // The cause comes first in the text, so a refusal with status 500 still shows its number
    // before the apology.
    const answer = await attempt(
      () => this.client.post(address, pictureBody(withoutPrefix(imageBase64)), options),
      (failure) => `${failure instanceof Error ? failure.message : failure}${SORRY}`,
    );
    // Stands outside `attempt`: when nothing was found, the caller gets the apology alone, with no
    // cause before it.
    return this.getOffersByUrl(answer);
  }

  async getVisualSearchOffersByImageLink({
    syteProduct = "camera",
    imageUrl,
  }: {
    syteProduct?: string;
    imageUrl: string;
  }) {
    // The picture's address may have a query of its own, whose ampersands would otherwise split
    // this one.
    const image = encodeURIComponent(imageUrl);
    const address = `offers/bb?${this.secrets}&imageUrl=${image}&syte_product=${syteProduct}`;
    const answer = await attempt(
      () => this.client.get(address),
      () => SORRY,
    );
    return this.getOffersByUrl(answer);
  }

  /** The first field of the answer holds what was found, whatever its name. */
  getOffersByUrl({ data }: { data?: unknown }): VisualSearchOffer[] {
    // An answer without data becomes an empty object, has no first field, and so ends like an
    // empty list: with the apology.
    const found = listOf(offer)(Object.values(data ?? {})[0]);
    if (found?.length) return found;
    throw SORRY;
  }

  async getProductsFromOffers(offers: VisualSearchOffer[]) {
    const products: OfferProduct[] = [];
    // Feeds load one after another, so products keep the order of their offers.
    for (const { offers: address } of offers) {
      // A feed that fails is skipped and the others still count; if all fail, the result is an
      // empty list and not a rejection.
      const feed = await axios.get(address, { timeout: 30_000 }).catch(() => undefined);
      if (feed) products.push(...mapProductsFromSyte(feed));
    }
    return this.filterDataByIdWithoutDuplicates(products);
  }

  filterDataByIdWithoutDuplicates<Product extends { productId: string }>(products: Product[]) {
    const seen = new Set<string>();
    // `add` returns the set itself, which is truthy, so the first product with an id passes and is
    // noted in one go: ids 1, 2, 1 leave the first two.
    return products.filter(({ productId }) => !seen.has(productId) && seen.add(productId));
  }

  getRefinementForOffers = offerRefinements;
  getRefinementsForProducts = offerRefinements;

  getRecommendations({
    sessionSkus,
    userId,
  }: {
    sessionSkus: string[];
    userId: string;
  }): Promise<AxiosResponse<Recommendations>> {
    // Escaped one by one before joining, so a comma within a SKU can't pass for a separator:
    // ["a,b", "c"] becomes "a%2Cb,c".
    const skus = sessionSkus.map(encodeURIComponent).join(",");
    // Doesn't go through `attempt`: a failure rejects with the error of axios, not with a text.
    return this.client.post(
      `personalization?${this.secrets}&fields=original_data,sale_badge&syte_product=personalization&session_skus=${skus}`,
      { user_uuid: userId, session_skus: sessionSkus },
    );
  }
}

async function attempt<Result>(action: () => Promise<Result>, textOf: (failure: unknown) => string) {
  try {
    // The `await` is needed: a promise returned as it is would reject outside this `try`, and its
    // failure would keep its form.
    return await action();
  } catch (failure) {
    throw textOf(failure);
  }
}

/** A picture comes as a data address or as its Base64 text alone. */
const withoutPrefix = (image: string) => image.replace(/^[\w;:/]*base64,/, "");
