/*
 * Prints a store's address as selectable text, one part to a line. Missing parts are dropped
 * before joining, so they leave no empty lines.
 */
import type { StoreRecord } from "@domain/stores";
import { Text } from "../DesignSystem/Text/Text";

export function StoreAddress({ store }: { store: StoreRecord }) {
  const { address1, postal_code, city, state_code, country_code } = store;
  // A city without a state stands alone, with no comma after it.
  const lines = [
    address1 && `${address1},`,
    postal_code,
    [city, state_code].filter(Boolean).join(", "),
    country_code === "MX" ? "Mexico" : country_code,
  ];
  return (
    <Text selectable className="text-sm">
      {lines.filter(Boolean).join("\n")}
    </Text>
  );
}
