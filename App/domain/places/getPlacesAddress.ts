/*
 * Flattens a geocoding result into the fields of an address: the first line is cut from the
 * formatted text, the rest is picked from the components by their type.
 */
import type { AddressComponent } from "./mapGeocodeResponse";

const fields = [
  ["country", "country", "short_name"],
  ["administrative_area_level_1", "stateCode", "long_name"],
  ["locality", "city", "long_name"],
  ["street_number", "streetNumber", "short_name"],
  ["route", "route", "short_name"],
  ["plus_code", "plusCode", "short_name"],
  ["postal_code", "postalCode", "short_name"],
] as const;

export type PlacesAddress = { addressLine1: string } & Partial<Record<(typeof fields)[number][1], string>>;

export function getPlacesAddress(components: AddressComponent[], formattedAddress: string): PlacesAddress {
  // "Roble 12, Centro, 06000 Roma, CDMX, México" leaves three others and gives "Roble 12 ,
  // Centro"; with one part fewer it gives "Roble 12".
  const [first = "", second, ...others] = formattedAddress.split(", ");
  // Only a long address has the neighbourhood in its second part.
  const place: PlacesAddress = { addressLine1: others.length > 2 ? `${first} , ${second}` : first };
  for (const component of components) {
    for (const [type, field, name] of fields) {
      // Of two components with the same type the later one stays.
      if (component.types.includes(type)) place[field] = component[name];
    }
  }
  return place;
}
