import { type Context, Hono } from "hono";
import { placeOf } from "../../store/postalCodes.ts";
import { CONTROLLERS } from "./page.ts";

/** A code that the shop's own lookup breaks on. */
const BROKEN = "99999";

/** The lookup behind every address form: the app's and the storefront's own. */
export function postalCodeLookup() {
  return new Hono().get(`${CONTROLLERS}/CheckoutAddressServices-GetAddressByZipCode`, (context: Context) => {
    const code = context.req.query("zipCode") ?? "";
    if (code === BROKEN) return context.text("Internal Server Error", 500);
    const place = placeOf(code);
    if (!place) return context.json({ error: true });
    return context.json({
      error: false,
      listaColonias: place.neighbourhoods.map((name, index) => ({
        idColonia: `${code}-${index + 1}`,
        nombre: name.toUpperCase(),
      })),
      nombreEstado: place.state.toUpperCase(),
      nombreMunicipio: place.municipality.toUpperCase(),
    });
  });
}
