/*
 * Turns the shop API's list of saved payments into an array with the app's field names.
 */
import { paymentCard } from "@domain/checkout/mapBasketResponse";
import type { ShopList, ShopPaymentInstrument } from "@domain/clients/ocapi.types";
import { renameFields } from "@lib/pure/renameFields";

/**
 * A pair holds the API's name and the mapping of what lies below it. The names must stay literals
 * for SavedPayment to be derived, hence as const.
 */
const fields = {
  data: [
    "data",
    {
      paymentCard: ["payment_card", { ...paymentCard, creditCardExpired: "credit_card_expired" }],
      maskedGiftCertificateCode: "masked_gift_certificate_code",
      paymentInstrumentId: "payment_instrument_id",
      paymentMethodId: "payment_method_id",
    },
  ],
} as const;

export const mapPaymentInstrumentsResponse = (body: ShopList<ShopPaymentInstrument> | undefined) =>
  renameFields(body, fields).data;

export type SavedPayment = NonNullable<ReturnType<typeof mapPaymentInstrumentsResponse>>[number];
