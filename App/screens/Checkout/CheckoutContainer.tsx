/*
 * Logs the visit, asks for up to ten addresses and passes the coordinates of the first map result
 * on to an address request. It shows a loader while the checkout state is being fetched, and a
 * plain text otherwise.
 */
import { PortalHost } from "@components/DesignSystem/Portal/Portal";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import OverlayLoader from "@components/Loader/Loader";
import { useGetAddresses } from "@domain/addresses/addressQueries";
import { useUserInfo } from "@domain/session/useUserInfo";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { CheckoutSelectors } from "@legacyState/checkout";
import { useAppDispatch, useAppSelector } from "@legacyState/hooks";
import { GetMapAddressSelectors, mapAddressRequest } from "@legacyState/map";
import { useEffect } from "react";

/** Holds the place of a checkout of the app's own. Shoppers pay in the storefront's pages. */
export function CheckoutContainer() {
  useLogScreenAnalytics("Checkout Page");
  const { userInfo } = useUserInfo();
  useGetAddresses({ customerId: userInfo?.customerId ?? "", count: 10, start: 0 });

  const dispatch = useAppDispatch();
  // Stays undefined until the map state holds a result, and the effect below dispatches nothing
  // before that.
  const location = useAppSelector(GetMapAddressSelectors.getLatLng)?.results?.[0]?.location;
  useEffect(() => {
    // The effect depends on the location object and not on its numbers: a new object with equal
    // coordinates sends the request again.
    if (location) dispatch(mapAddressRequest({ latitude: location.lat, longitude: location.lng }));
  }, [location, dispatch]);

  // This hook runs on every render because no return comes before it. An early return placed above
  // would change the order of hooks.
  if (useAppSelector(CheckoutSelectors.isFetching)) {
    return (
      <ScreenView>
        <OverlayLoader />
      </ScreenView>
    );
  }
  return (
    <PortalHost>
      <ScreenView>
        <Text>TODO</Text>
      </ScreenView>
    </PortalHost>
  );
}
