/*
 * Renders the address form and turns a submitted one back into an address, with the input names as
 * the contract between the two halves. A form goes out through addressFields, which builds its
 * text inputs with field, and comes back to readAddress as plain strings. Municipality and state
 * are never taken from the form: they follow from the postal code, so the two can't contradict
 * each other.
 */
import { randomUUID } from "node:crypto";
import { html } from "hono/html";
import { placeOf } from "../../store/postalCodes.ts";
import type { Address } from "../../store/types.ts";
import { CONTROLLERS, type Html } from "./page.ts";

/**
 * Takes a stored address as well as the raw strings of a rejected form, since both use the same
 * keys; what is absent renders as an empty input.
 */
export function addressFields(address: Partial<Address> = {}): Html {
  // The neighbourhood is kept in state_code. Only the one already chosen is offered as an option;
  // the page's script replaces the list once a full postal code has been looked up.
  const colonia = address.state_code;
  const joined = (...names: (string | undefined)[]) => names.filter(Boolean).join(" ");
  return html`
${field("Nombre", "first_name", joined(address.first_name, address.c_firstName2), { autocomplete: "given-name" })}
${field("Apellidos", "last_name", joined(address.last_name, address.c_lastName2), { autocomplete: "family-name" })}
${field("Teléfono", "phone", address.phone, { type: "tel", autocomplete: "tel-national", pattern: "[0-9 ]{10,12}", title: "10 dígitos" })}
${field("Código postal", "postal_code", address.postal_code, { inputmode: "numeric", maxlength: "5", pattern: "[0-9]{5}", title: "5 dígitos", "data-lookup": `${CONTROLLERS}/CheckoutAddressServices-GetAddressByZipCode` })}
<label>Colonia<select name="state_code" required class="capitals">${colonia ? html`<option>${colonia}</option>` : ""}</select>
<small data-place>${[address.c_municipality, address.city].filter(Boolean).join(", ")}</small></label>
${field("Calle", "address1", address.address1, { autocomplete: "address-line1" })}
<div class="pair">
${field("Número exterior", "c_outerNumber", address.c_outerNumber, { maxlength: "10" })}
${field("Número interior", "c_innerNumber", address.c_innerNumber, { maxlength: "10", optional: "" })}
</div>
${field("Referencias", "c_landmark", address.c_landmark, { maxlength: "100", optional: "" })}`;
}

/** A labelled input. `optional` lifts the demand for a value. */
export function field(
  label: string,
  name: string,
  value = "",
  attributes: Record<string, string> = {},
): Html {
  // Only the presence of `optional` counts, so an empty string is enough to lift the requirement.
  // Whatever isn't taken out here is written to the input as it stands.
  const { optional, type = "text", maxlength = "50", ...rest } = attributes;
  const more = Object.entries(rest).map(([key, text]) => html` ${key}="${text}"`);
  return html`<label>${label}<input type="${type}" name="${name}" value="${value}" maxlength="${maxlength}"${optional === undefined ? html` required` : html` placeholder="Opcional"`}${more}></label>`;
}

/** The address of a sent form, or the sentence that tells what is wrong with it. */
export function readAddress(form: Record<string, string>, id: string = randomUUID()): Address | string {
  const place = placeOf(form.postal_code ?? "");
  if (!place) return "No encontramos ese código postal. Revísalo, por favor.";
  const needed = [form.first_name, form.last_name, form.address1, form.c_outerNumber, form.state_code];
  if (needed.some((text) => !text)) return "Completa los campos de la dirección, por favor.";
  // Spaces and signs are dropped before counting, so "55-1234-5678" passes as 5512345678 and is
  // stored as "55 1234 5678".
  const digits = (form.phone ?? "").replace(/\D/g, "");
  if (digits.length !== 10) return "El teléfono debe tener 10 dígitos.";
  // The browser's maxlength doesn't bind a request sent without the form, so each text is cut to
  // 100 characters here too.
  const text = (name: string) => (form[name] ?? "").slice(0, 100);
  return {
    address_id: id,
    first_name: text("first_name"),
    last_name: text("last_name"),
    phone: digits.replace(/^(..)(....)(....)$/, "$1 $2 $3"),
    address1: text("address1"),
    c_outerNumber: text("c_outerNumber"),
    c_innerNumber: text("c_innerNumber") || undefined,
    state_code: text("state_code").toLowerCase(),
    c_municipality: place.municipality,
    city: place.state,
    postal_code: text("postal_code"),
    country_code: "MX",
    preferred: false,
    c_landmark: text("c_landmark") || undefined,
  };
}
