/*
 * Turns the answer of a visual search into products that lists and filters can treat like hits of
 * the product search. The answer is first judged against `productFeed`, which reads the JSON held
 * in some texts, and then each ad goes through `productOf` together with the feed's one currency.
 * Fields the feed lacks get neutral values, such as empty lists, 0 or an empty text.
 */
import { flag, json, judge, listOf, number, record, type Shaped, text, words } from "@lib/pure/shapes";
import { ImageSize, ImageType, PromotionClass } from "../graphql/operations.generated";

/** Some texts hold JSON. */
const feedItem = record(
  { id: text },
  {
    original_data: record(
      {},
      {
        title: words,
        gender: text,
        availability: text,
        image_link: text,
        price: text,
        sale_price: text,
        promotion_id: text,
        syte_images_to_ctl: json(listOf(text)),
        syte_on_sale: json(flag),
      },
    ),
    brand: words,
    imageUrl: text,
    price: text,
    originalPrice: text,
    floatPrice: number,
    floatOriginalPrice: number,
    syte_colors: json(listOf(text)),
    syte_sizes: json(listOf(text)),
  },
);
/**
 * Nothing but an ad's `id` is required, so a feed without `data` or `ads` is still valid and gives
 * no products.
 */
const productFeed = record({}, { data: record({}, { ads: listOf(feedItem), currency_tla: text }) });
/**
 * Taken from what `productOf` returns, so a change there reaches the filters in `offerRefinements`
 * through the type.
 */
export type OfferProduct = ReturnType<typeof productOf>;

/** Products of a visual-search feed in the shape of the product search's hits. */
export function mapProductsFromSyte({ data: answer }: { data: unknown }): OfferProduct[] {
  const { ads = [], currency_tla } = judge(answer, productFeed).data ?? {};
  return ads.map((item) => productOf(item, currency_tla));
}

function productOf(item: Shaped<typeof feedItem>, currency?: string) {
  // An ad without `original_data` is read as an empty one, so the lines below needn't ask for it.
  const { original_data: original = {} } = item;
  const image = (link?: string) => ({ imageType: ImageType.Main, imageSize: ImageSize.Medium, link });
  const choice = (name: string) => ({
    displayValue: name,
    id: name,
    value: name,
    selectable: true,
    selected: false,
  });

  // The list price falls back to the current price, then to 0: an ad with only `floatPrice` 499
  // has the value 499 in both `list` and `sales`. Images come from the list in
  // `syte_images_to_ctl`; without it there is a single one, from `imageUrl` or, if that is absent
  // or empty, from `image_link`.
  return {
    availability: { ats: 1, isPerpetual: false, messages: [], type: original.availability },
    brandName: item.brand,
    colors: item.syte_colors?.map((name) => ({ ...choice(name), images: [], url: "" })) ?? [],
    currency,
    images: original.syte_images_to_ctl?.map(image) ?? [image(item.imageUrl || original.image_link)],
    orderable: original.syte_on_sale ?? false,
    prices: {
      list: {
        currency: currency ?? "",
        decimalPrice: original.price ?? "",
        formatted: item.originalPrice ?? "",
        value: item.floatOriginalPrice ?? item.floatPrice ?? 0,
      },
      sales: {
        currency: currency ?? "",
        decimalPrice: original.sale_price ?? "",
        formatted: item.price ?? "",
        value: item.floatPrice ?? 0,
      },
    },
    productId: item.id,
    productName: original.title,
    productType: {},
    promotions: (original.promotion_id ?? "").split(",").map((text) => ({
      calloutMsg: text,
      details: text,
      enabled: true,
      id: text.replace(" ", "-").toLowerCase(),
      isMarvosaCreditOptionEnabled: false,
      name: text,
      promotionClass: PromotionClass.Unknown,
    })),
    variationAttributes: [],
    gender: original.gender,
    sizes: item.syte_sizes?.map(choice) ?? [],
  };
}
