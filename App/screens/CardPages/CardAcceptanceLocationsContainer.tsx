import { CustomWebView } from "@components/CustomWebView/CustomWebView";

/** The storefront's own page of the places that take the card. */
export const CardAcceptanceLocationsContainer = () => (
  <CustomWebView urlKey="cardAcceptanceLocationsWeb" safeEdges={[]} />
);
