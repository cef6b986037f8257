/*
 * Describes the part of a geocoding answer that the app reads, and renames its fields for the app.
 * The types are derived from the shapes, so a change to a shape reaches AddressComponent,
 * GeocodeAnswer and the mapping together.
 */
import { listOf, number, record, type Shaped, text, textOrNone } from "@lib/pure/shapes";

const addressComponent = record({ types: listOf(text), long_name: textOrNone, short_name: textOrNone });
export type AddressComponent = Shaped<typeof addressComponent>;

export const geocodeAnswer = record(
  {},
  {
    results: listOf(
      record(
        {},
        {
          formatted_address: text,
          place_id: text,
          geometry: record({}, { location: record({ lat: number, lng: number }), viewport: record({}) }),
          address_components: listOf(addressComponent),
        },
      ),
    ),
  },
);
export type GeocodeAnswer = Shaped<typeof geocodeAnswer>;

export type MapAddress = {
  /** Absent when nothing matched. */
  results?: {
    formattedAddress?: string;
    placeId?: string;
    location?: { lat: number; lng: number };
    viewport?: object;
    /**
     * Left out, not empty, when the place has no components.
     */
    addressComponents?: AddressComponent[];
  }[];
};

export function mapGeocodeResponse(body: GeocodeAnswer | undefined): MapAddress {
  // A missing body, missing results and an empty list all become {}, so one check for results
  // covers the three.
  if (!body?.results?.length) return {};
  return {
    results: body.results.map(({ formatted_address, place_id, geometry, address_components }) => ({
      formattedAddress: formatted_address,
      placeId: place_id,
      location: geometry?.location,
      viewport: geometry?.viewport,
      ...(address_components?.length && { addressComponents: address_components }),
    })),
  };
}
