import { CustomWebView } from "@components/CustomWebView/CustomWebView";

/** The storefront's own page of the insurances that come with the card. */
export const InsurancesContainer = () => <CustomWebView urlKey="insuranceWeb" safeEdges={[]} />;
