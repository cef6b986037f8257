import { ImageSize, ImageType, PromotionClass } from "../graphql/operations.generated";

type FeedItem = {
  id: string;
  brand?: string;
  imageUrl?: string;
  price?: string;
  originalPrice?: string;
  floatPrice?: number;
  floatOriginalPrice?: number;
  /** JSON texts, as the fields of `original_data` that are no plain texts. */
  syte_colors: string;
  syte_sizes: string;
  original_data: {
    title?: string;
    gender?: string;
    availability?: string;
    image_link?: string;
    price?: string;
    sale_price?: string;
    promotion_id: string;
    syte_images_to_ctl: string;
    syte_on_sale: string;
  };
};

export type ProductFeed = { data?: { ads?: FeedItem[]; currency_tla?: string } };
export type OfferProduct = ReturnType<typeof productOf>;

/** Products of a visual-search feed in the shape of the product search's hits. One bad item fails the feed. */
export const mapProductsFromSyte = ({ data: feed }: { data: ProductFeed }): OfferProduct[] =>
  (feed.data?.ads ?? []).map((item) => productOf(item, feed.data?.currency_tla));

function productOf(item: FeedItem, currency?: string) {
  const { original_data: original } = item;
  const image = (link?: string) => ({ imageType: ImageType.Main, imageSize: ImageSize.Medium, link });
  const choice = (name: string) => ({
    displayValue: name,
    id: name,
    value: name,
    selectable: true,
    selected: false,
  });

  return {
    availability: { ats: 1, isPerpetual: false, messages: [], type: original.availability },
    brandName: item.brand,
    colors: listOf(item.syte_colors)?.map((name) => ({ ...choice(name), images: [], url: "" })) ?? [],
    currency,
    images: listOf(original.syte_images_to_ctl)?.map(image) ?? [image(item.imageUrl || original.image_link)],
    orderable: JSON.parse(original.syte_on_sale) as boolean,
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
    promotions: original.promotion_id.split(",").map((text) => ({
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
    sizes: listOf(item.syte_sizes)?.map(choice) ?? [],
  };
}

const listOf = (json: string) => JSON.parse(json) as string[] | null;
