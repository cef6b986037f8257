/** Request bodies of the commerce shop API, from the app's own words. What is absent stays out of the JSON. */

export type Fields = Record<string, unknown>;

/**
 * A card as the app holds it, with everything optional. Month and year may be numbers or texts and
 * are sent as they come.
 */
export type CardRecord = {
  cardHolderName?: string;
  cardNumber?: string;
  cardType?: string;
  cvv?: string;
  expiryMonth?: number | string;
  expiryYear?: number | string;
};

/**
 * `customParams` holds fields already named as the API wants them; they aren't translated.
 */
export type CardPaymentRecord = CardRecord & {
  amount?: number;
  paymentMethodId?: string;
  customParams?: Fields;
};

/**
 * Picks its fields by name, so anything else that a caller's record carries stays out of the
 * request.
 */
const cardBody = (card: CardRecord) => ({
  number: card.cardNumber,
  holder: card.cardHolderName,
  expiration_month: card.expiryMonth,
  expiration_year: card.expiryYear,
  security_code: card.cvv,
  card_type: card.cardType,
});

/**
 * An empty id counts as none, hence `||` and not `??`.
 */
export const paymentMethod = (id?: string) => id || "CREDIT_CARD";

/**
 * What isn't named here is the card and goes into `payment_card`. `customParams` is spread last,
 * so an entry called `amount` in it would replace the amount given.
 */
export const cardPaymentBody = ({ amount, paymentMethodId, customParams, ...card }: CardPaymentRecord) => ({
  amount,
  payment_card: cardBody(card),
  payment_method_id: paymentMethod(paymentMethodId),
  ...customParams,
});

/**
 * The method is fixed here, unlike for a card, where the caller may name one.
 */
export const giftCardBody = ({ code, amount }: { code: string; amount?: number }) => ({
  payment_method_id: "GIFT_CERTIFICATE",
  gift_certificate_code: code,
  amount,
});

export type GiftCertificateRecord = {
  amount?: number;
  giftCertificateItemId?: string;
  message?: string;
  recipientEmail?: string;
  recipientName?: string;
  senderName?: string;
  shipmentId?: string;
};

export const giftCertificateBody = (gift: GiftCertificateRecord) => ({
  amount: gift.amount,
  gift_certificate_item_id: gift.giftCertificateItemId,
  message: gift.message,
  recipient_email: gift.recipientEmail,
  recipient_name: gift.recipientName,
  sender_name: gift.senderName,
  shipment_id: gift.shipmentId,
});

export type AddressRecord = {
  firstName?: string;
  lastName?: string;
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  countryCode?: string;
  phone?: string;
};

/**
 * `state` is sent as `state_code`. In the answers, as `ocapiShapes` describes them, that field
 * holds the neighbourhood and `city` the name of the state.
 */
export const addressBody = (address: AddressRecord) => ({
  first_name: address.firstName,
  last_name: address.lastName,
  address1: address.addressLine1,
  address2: address.addressLine2,
  city: address.city,
  state_code: address.state,
  postal_code: address.postalCode,
  country_code: address.countryCode,
  phone: address.phone,
});

export type CustomerAddressRecord = AddressRecord & {
  preferred?: boolean;
  billingAddress?: boolean;
  deliveryAddress?: boolean;
  latitude?: number | string;
  longitude?: number | string;
  primary?: boolean;
  recipientName?: string;
  customParams?: Fields;
};

/**
 * Adds the address book's own fields to the plain address; those with `c_` are custom attributes
 * of the shop. `customParams` comes last and so wins over any field of the same name above it.
 */
export const customerAddressBody = (address: CustomerAddressRecord) => ({
  ...addressBody(address),
  preferred: address.preferred,
  c_billingAddress: address.billingAddress,
  c_deliveryAddress: address.deliveryAddress,
  c_latitude: address.latitude,
  c_longitude: address.longitude,
  c_primary: address.primary,
  c_recipientName: address.recipientName,
  ...address.customParams,
});
