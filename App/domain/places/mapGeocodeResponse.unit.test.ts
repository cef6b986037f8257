/*
 * Checks that empty lists, of results or of address components, are left out of the answer.
 */
import { mapGeocodeResponse } from "./mapGeocodeResponse";

test("an address lookup without a match has no results", () => {
  expect(mapGeocodeResponse({ results: [] })).toEqual({});
  expect(mapGeocodeResponse({ results: [{ place_id: "a", address_components: [] }] })).toEqual({
    results: [{ placeId: "a" }],
  });
});
