import type { OrderAddress } from "@domain/checkout/addresses";

/** An address as the checkout's pieces show it, edit it and hand it on. */
export type CheckoutAddress = OrderAddress & {
  /** The dialling code as the shopper reads it: "Mexico (+52)". */
  phoneCode?: string;
  /** Only guests are asked. */
  createAccount?: boolean;
};
