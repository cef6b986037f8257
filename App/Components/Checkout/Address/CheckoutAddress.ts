import type { CheckoutAddress as StoredAddress } from "@legacyState/checkout";

/** An address as the checkout's pieces show it, edit it and hand it on. */
export type CheckoutAddress = StoredAddress & {
  email?: string;
  /** The dialling code as the shopper reads it: "Mexico (+52)". */
  phoneCode?: string;
  address2?: string;
  /** Only guests are asked. */
  createAccount?: boolean;
};
