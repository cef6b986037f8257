import type { Address } from "../../store/types.ts";
import { asText, type Body } from "./fault.ts";

const fields = new Set([
  "first_name",
  "last_name",
  "phone",
  "address1",
  "address2",
  "suite",
  "city",
  "state_code",
  "postal_code",
  "country_code",
  "preferred",
]);

const required = ["first_name", "last_name", "address1", "postal_code"] as const;

/** The fields of an address that a client may set; its own custom ones begin with "c_". */
export function addressFields(body: Body): Partial<Address> {
  return Object.fromEntries(
    Object.entries(body).filter(([name]) => fields.has(name) || name.startsWith("c_")),
  );
}

/** The first required field without a text. */
export const missingField = (address: Body | Partial<Address>) =>
  required.find((name) => !asText(address[name]));
