/*
 * Offers the inputs for a new bank card and checks what was typed into them. The names number,
 * expiration and holder link the markup to cardOf, which hands the values to readCard and reduces
 * its outcome to a card or a sentence for the shopper.
 */
import { html } from "hono/html";
import type { PaymentInstrument, World } from "../../store/types.ts";
import { readCard } from "../proxy/instrument.ts";
import { field } from "./addressForm.ts";

export const cardFields = html`
${field("Número de tarjeta", "number", "", { inputmode: "numeric", maxlength: "19", autocomplete: "cc-number" })}
<div class="pair">
${field("Vencimiento", "expiration", "", { inputmode: "numeric", maxlength: "5", pattern: "(0[1-9]|1[0-2])/?[0-9]{2}", placeholder: "MM/AA", title: "MM/AA", autocomplete: "cc-exp" })}
${field("Titular", "holder", "", { autocomplete: "cc-name" })}
</div>`;

/** The card of a sent form without its full number, or the sentence that tells what is wrong with it. */
export function cardOf(
  world: World,
  { number, holder, expiration = "" }: Record<string, string>,
): NonNullable<PaymentInstrument["payment_card"]> | string {
  // Both "04/27" and "0427" give month 4 and year 2027. Anything else leaves the two parts
  // undefined, which reach readCard as NaN.
  const [, month, year] = /^(\d\d)\/?(\d\d)$/.exec(expiration) ?? [];
  const card = readCard(world, {
    number,
    holder,
    expiration_month: Number(month),
    expiration_year: 2000 + Number(year),
  });
  if (!card) return "Revisa los datos de tu tarjeta.";
  return "fault" in card ? card.message : card;
}
