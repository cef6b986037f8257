import type { StoreRecord } from "@domain/stores";
import { Text } from "../DesignSystem/Text/Text";

type StoreAddressProps = { store: StoreRecord; className?: string };

export function StoreAddress({ store, className }: StoreAddressProps) {
  const { address1, postal_code, city, state_code, country_code } = store;
  const lines = [
    address1 && `${address1},`,
    postal_code,
    [city, state_code].filter(Boolean).join(", "),
    country_code === "MX" ? "Mexico" : country_code,
  ];
  return (
    <Text selectable className={["text-sm", className]}>
      {lines.filter(Boolean).join("\n")}
    </Text>
  );
}
