/*
 * Turns the parts of an address into the single lines that are shown for it: name, contact and
 * place. Each line is built from the same `join`, nested where the parts of a group have another
 * separator. A line with no parts at all is an empty text.
 */
import type { CheckoutAddress } from "./CheckoutAddress";
import { countryOf } from "./countryOf";

type Part = string | null | undefined;
/**
 * Null, undefined and "" are dropped before joining, so that a missing state gives "62701" and not
 * " 62701".
 */
const join = (parts: Part[], between: string) => parts.filter(Boolean).join(between);

type Place = { [Key in "city" | "stateCode" | "postalCode" | "countryCode"]?: Part };

/** "350 Sample Street, Springfield, IL 62701, US". What is missing leaves no gap. */
export const placeLine = (street: Part, { city, stateCode, postalCode, countryCode }: Place) =>
  join([street, city, join([stateCode, postalCode], " "), countryCode], ", ");

/** "350 Sample Street Apt. 4 Springfield, IL 62701, US". */
export const addressLine = ({ address1, address2, city, ...place }: CheckoutAddress) =>
  placeLine(join([address1, address2, city], " "), place);

type Person = Pick<CheckoutAddress, "firstName" | "lastName" | "phone" | "email" | "countryCode">;

export const nameLine = ({ firstName, lastName }: Person) => join([firstName, lastName], " ");

/** "+52 5512345678 | ana@marvosa.test". */
export const contactLine = ({ countryCode, phone, email }: Person) =>
  join([join([countryOf(countryCode)?.dial_code, phone], " "), email], " | ");
