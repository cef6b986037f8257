/*
 * Keeps the place under a map's pin and the text of its search field in step with the shared
 * store. A moved map asks for the address at its point, and the answer becomes the place. A
 * submitted text takes one step more: it is first turned into a location, which is then looked up
 * like a moved map.
 */
import AppConfig from "@config/appConfig";
import { getPlacesAddress } from "@domain/places/getPlacesAddress";
import type { MapAddress } from "@domain/places/mapGeocodeResponse";
import { useAppDispatch, useAppSelector } from "@legacyState/hooks";
import { GetMapAddressSelectors, latlngRequest, mapAddressRequest } from "@legacyState/map";
import type { MapPoint, MapRegion } from "@platform/MapView.types";
import { useEffect, useEffectEvent, useState } from "react";

type Location = { lat: number; lng: number };

type Place = NonNullable<MapAddress["results"]>[number];

const placeOf = (answer: MapAddress | null) => answer?.results?.[0];
const pointOf = ({ lat, lng }: Location): MapPoint => ({ latitude: lat, longitude: lng });

/**
 * What stands where a map is moved to under its pin, or where a searched address is. All map screens share the
 * last answers: one that opens at a place of its own pays no heed to those that were there before.
 */
export function usePlaceUnderPin(start?: Location) {
  const dispatch = useAppDispatch();
  const answer = useAppSelector(GetMapAddressSelectors.getMapAddress);
  const found = useAppSelector(GetMapAddressSelectors.getLatLng);
  const isFetching = useAppSelector(GetMapAddressSelectors.isFetching);
  // The search result present on mount is kept for comparison, so that one left by another screen
  // starts no lookup here.
  const [foundEarlier] = useState(found);
  // With a start, the old place is left out and the region falls back to that start until a new
  // answer arrives. The answer is kept beside the place so that a change can be noticed while
  // rendering.
  const [last, setLast] = useState({ answer, place: start ? undefined : placeOf(answer) });
  // Typed text holds only over the place it was typed at: once another place is found, the field
  // shows that place's first address line and city.
  const [typed, setTyped] = useState<{ text: string; over?: Place }>();

  // Where there is nothing, at sea, the last place stays.
  if (answer !== last.answer) setLast({ answer, place: placeOf(answer) ?? last.place });
  const { place } = last;
  const address = place && getPlacesAddress(place.addressComponents ?? [], place.formattedAddress ?? "");
  const location = place?.location ?? start;
  const region: MapRegion | undefined = location && { ...pointOf(location), ...AppConfig.map };
  const ownText = [address?.addressLine1, address?.city].filter(Boolean).join(" ");

  const lookUp = (point?: Location) => {
    if (point) dispatch(mapAddressRequest(pointOf(point)));
  };
  // Runs once on mount; without a start nothing is asked for.
  const lookUpStart = useEffectEvent(() => lookUp(start));
  useEffect(() => lookUpStart(), []);
  const lookUpFound = useEffectEvent(() => lookUp(placeOf(found)?.location));
  useEffect(() => {
    if (found !== foundEarlier) lookUpFound();
  }, [found, foundEarlier]);

  return {
    address,
    latlng: place?.location,
    region,
    isFetching,
    search: {
      region,
      onRegionChange: ({ latitude, longitude }: MapRegion) =>
        void dispatch(mapAddressRequest({ latitude, longitude })),
      searchedTerm: typed && typed.over === place ? typed.text : ownText,
      onSearch: (text: string) => setTyped({ text, over: place }),
      onClearSearch: () => setTyped({ text: "", over: place }),
      onSubmitSearch: (text: string) => {
        if (text) dispatch(latlngRequest({ address: text }));
      },
    },
  };
}
