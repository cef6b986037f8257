/*
 * Turns a shop address into text with one line for each part that has a value, and an empty text
 * when there is no address.
 */
import { ucFirst } from "@lib/pure/text/ucFirst";
import i18n from "@locales/i18n";
import type { ShopAddress } from "../clients/ocapi.types";

/** An address line by line, without what is empty. */
export function getOrdersAddressFormat(address?: ShopAddress | null, withoutPhone = false) {
  if (!address) return "";
  const { address1, c_innerNumber, c_outerNumber, postal_code, state_code, c_municipality, city } = address;
  // Both numbers share a line, the inner one first: "5" and "12" give "5 12".
  const numbers = [c_innerNumber, c_outerNumber].filter(Boolean).join(" ");
  const hasPhone = !withoutPhone && address.phone;
  const phone = hasPhone ? `${i18n.t("addressBook.field.phone")}: ${address.phone}` : "";
  return [address1, numbers, postal_code, state_code, c_municipality, city, phone]
    .filter(Boolean)
    .map((line) => ucFirst(line))
    .join("\n");
}
