/** Documents of the commerce shop API, as it sends them. It leaves out what is empty. */

export type ShopList<Item> = { count?: number; data?: Item[]; start?: number; total?: number };

export type ShopAddress = {
  address_id?: string;
  id?: string;
  first_name?: string;
  c_firstName2?: string;
  last_name?: string;
  c_lastName2?: string;
  full_name?: string;
  phone?: string;
  address1?: string;
  address2?: string;
  c_outerNumber?: string;
  c_innerNumber?: string;
  /** The neighbourhood. */
  state_code?: string;
  c_municipality?: string;
  /** The name of the state. */
  city?: string;
  postal_code?: string;
  country_code?: string;
  preferred?: boolean;
  c_landmark?: string;
  c_fluentStoreLocatorStoreID?: string;
};

/** An address in a customer's address book. */
export type CustomerAddress = ShopAddress & { address_id: string };

export type ShopCustomer = {
  auth_type?: "guest" | "registered";
  customer_id: string;
  customer_no?: string;
  email?: string;
  first_name?: string;
  c_firstName2?: string;
  last_name?: string;
  c_lastName2?: string;
  login?: string;
  phone_home?: string;
  phone_mobile?: string;
};

export type ShopPaymentInstrument = {
  payment_instrument_id: string;
  payment_method_id: string;
  amount?: number;
  payment_card?: {
    card_type?: string;
    number_last_digits?: string;
    masked_number?: string;
    holder?: string;
    expiration_month?: number;
    expiration_year?: number;
    credit_card_expired?: boolean;
  };
  masked_gift_certificate_code?: string;
  c_paymentType?: string;
  c_paypalEmail?: string;
  c_paypalPhoneNumber?: number;
};

export type ShopProductItem = {
  item_id: string;
  product_id: string;
  product_name?: string;
  item_text?: string;
  quantity: number;
  base_price?: number;
  price?: number;
  price_after_item_discount?: number;
  price_after_order_discount?: number;
  price_adjustments?: { price?: number; item_text?: string }[];
  bonus_product_line_item?: boolean;
  bonus_discount_line_item_id?: string;
  shipment_id?: string;
  c_brand?: string;
  c_brandName?: string;
  c_originalPrice?: number;
  c_variantInfo?: string;
  c_colorDetail?: { selectedName?: string; url?: string }[];
  c_images?: { productmain?: { large?: { link?: string } } };
};

export type ShopShippingMethod = {
  id: string;
  name?: string;
  description?: string;
  price?: number;
  c_storePickupEnabled?: boolean;
};

export type ShopShipment = {
  shipment_id: string;
  shipment_total?: number;
  shipping_total?: number;
  shipping_status?: string;
  shipping_method?: ShopShippingMethod;
  shipping_address?: ShopAddress;
  c_curbside?: boolean;
  c_fromStoreId?: string;
};

type Sale = {
  billing_address?: ShopAddress;
  coupon_items?: { coupon_item_id: string; code: string; status_code?: string; valid?: boolean }[];
  creation_date?: string;
  currency?: string;
  customer_info?: { customer_id?: string; customer_no?: string; customer_name?: string; email?: string };
  merchandize_total_tax?: number;
  adjusted_merchandize_total_tax?: number;
  order_price_adjustments?: { coupon_code?: string; price?: number }[];
  order_total?: number;
  payment_instruments?: ShopPaymentInstrument[];
  product_items?: ShopProductItem[];
  product_sub_total?: number;
  product_total?: number;
  shipments?: ShopShipment[];
  shipping_total?: number;
  tax_total?: number;
};

export type ShopBasket = Sale & { basket_id: string };
export type ShopOrder = Sale & {
  order_no: string;
  status?: string;
  bonus_discount_line_items?: { id?: string }[];
  c_ticketNumber?: string;
  /** One entry for each parcel; `ref` is a product's id. */
  c_trackingData?: { trackingUrl?: string; products?: { ref?: string }[] }[];
};

export type ShopProduct = {
  id: string;
  name?: string;
  brand?: string;
  short_description?: string;
  long_description?: string;
  price?: number;
  step_quantity?: number;
  min_order_quantity?: number;
  type?: Record<string, boolean | undefined>;
  inventory?: { id?: string; ats?: number; stock_level?: number; orderable?: boolean };
  master?: { master_id?: string; price?: number; orderable?: boolean };
  product_promotions?: { promotion_id?: string; callout_msg?: string }[];
  variants?: {
    product_id: string;
    price?: number;
    orderable?: boolean;
    variation_values?: Record<string, string | undefined>;
  }[];
  variation_values?: Record<string, string | undefined>;
  variation_attributes?: ShopVariationAttribute[];
  image_groups?: {
    view_type?: string;
    images?: { _type?: string; alt?: string; link?: string; title?: string }[];
    variation_attributes?: ShopVariationAttribute[];
  }[];
};

export type ShopVariationAttribute = {
  id: string;
  name?: string;
  values?: { value: string; name?: string; orderable?: boolean }[];
};

export type ShopCategory = {
  id: string;
  name?: string;
  image?: string;
  parent_category_id?: string;
  c_showInMenu?: boolean;
  c_alternativeDisplayName?: string;
  categories?: ShopCategory[];
};

export type ShopStore = {
  id: string;
  name?: string;
  image?: string;
  latitude?: number;
  longitude?: number;
  distance?: number;
  distance_unit?: string;
  address1?: string;
  postal_code?: string;
  city?: string;
  state_code?: string;
  country_code?: string;
  phone?: string;
  /** JSON text: {"mon":{"start":1100,"end":2100},…}. */
  store_hours?: string;
};
