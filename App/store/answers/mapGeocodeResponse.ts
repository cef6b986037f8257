/**
 * Renames the snake_case fields of a geocoding answer to the camelCase ones of `MapAddress`,
 * keeping the order of the results and handing nested objects on uncopied.
 */
export type GeocodeAnswer = {
  results?: {
    formatted_address?: string;
    place_id?: string;
    geometry?: { location?: { lat: number; lng: number }; viewport?: object };
    address_components?: AddressComponent[];
  }[];
};

export type AddressComponent = { long_name: string; short_name: string; types: string[] };

export type MapAddress = {
  /** Absent when nothing matched. */
  results?: {
    formattedAddress?: string;
    placeId?: string;
    location?: { lat: number; lng: number };
    viewport?: object;
    /**
     * The key is missing when the answer has no components or an empty list. The other keys are
     * there in each result, though they may hold undefined.
     */
    addressComponents?: AddressComponent[];
  }[];
};

export function mapGeocodeResponse(body: GeocodeAnswer | undefined): MapAddress {
  // A missing body, a missing list and an empty one all give `{}`.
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
