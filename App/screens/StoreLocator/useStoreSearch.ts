import { tellFailure } from "@domain/clients/tellFailure";
import type { MapAddress } from "@domain/places/mapGeocodeResponse";
import { placesOfAddress, useReverseGeocode } from "@domain/places/useReverseGeocode";
import { useUserLocation } from "@domain/places/useUserLocation";
import type { MapPoint } from "@platform/MapView.types";
import { useQueryClient } from "@tanstack/react-query";
import { useRef, useState } from "react";

/** The middle of Mexico City. */
export const defaultStoreSearchCoordinates = { latitude: 19.432608, longitude: -99.133209 };

export type FoundPlace = NonNullable<MapAddress["results"]>[number];

/** What the shopper looked for. Without a centre nothing was found. */
type Search = { centre?: MapPoint; address?: string };

const isSame = (one = "", other = "") => one.toLowerCase() === other.toLowerCase();

/** Around which point stores are looked for: that of the last search, else where the shopper is. */
export function useStoreSearch() {
  const queryClient = useQueryClient();
  const { userCoordinates, fetchUserLocation } = useUserLocation();
  const [search, setSearch] = useState<Search>();
  const [address, setAddress] = useState("");
  const typed = useRef("");
  const places = useReverseGeocode({ address }).data?.results ?? [];

  const centre = search ? search.centre : (userCoordinates ?? defaultStoreSearchCoordinates);
  const isChosen = isSame(address, places[0]?.formattedAddress) || address === search?.address;

  const type = (text = "") => {
    typed.current = text;
    setAddress(text);
  };

  const submitLocationForSearchStores = (place?: FoundPlace) => {
    const { location, formattedAddress } = place ?? {};
    setSearch({
      centre: location && { latitude: location.lat, longitude: location.lng },
      address: formattedAddress,
    });
    if (formattedAddress) type(formattedAddress);
  };

  /** The return key is often faster than the answer: what it stands for is known only then. */
  const submit = async (text: string) => {
    if (!text.trim()) return;
    typed.current = text;
    const found = await queryClient.fetchQuery(placesOfAddress(text)).catch(tellFailure);
    if (found && typed.current === text) submitLocationForSearchStores(found.results?.[0]);
  };

  /** A search that is made while the position is being read stays. */
  const showNearMe = async () => {
    const isKnown = await fetchUserLocation();
    if (isKnown) setSearch((latest) => (latest === search ? undefined : latest));
  };

  const cancel = () => {
    type("");
    if (userCoordinates) void showNearMe();
    else setSearch(undefined);
  };

  const showAll = () => {
    type("");
    setSearch({ centre: defaultStoreSearchCoordinates });
  };

  return {
    searchStoresCoordinates: centre,
    /** Only from a place that the shopper chose do distances tell anything. */
    isSetSearchFromLocation: centre !== undefined && centre !== defaultStoreSearchCoordinates,
    suggestions: address && !isChosen ? places : [],
    type,
    submit,
    submitLocationForSearchStores,
    showNearMe,
    cancel,
    showAll,
  };
}
