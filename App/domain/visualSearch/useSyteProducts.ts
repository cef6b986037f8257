import { useState } from "react";
import { offerRefinements } from "../clients/offerRefinements";
import { useFilterSort } from "../filters/useFilterSort";
import { selectOfferProducts } from "./selectOfferProducts";
import { useGetSyteOfferProductsQuery } from "./useGetSyteOfferProductsQuery";

/** The products for one thing on a picture, as the shopper filters and sorts them. */
export function useSyteProducts(sortId = "relevant") {
  const [offerLink, setOfferLink] = useState("");
  const { data: feed, isLoading, isError, refetch } = useGetSyteOfferProductsQuery(offerLink);
  const { appliedFilters } = useFilterSort({ isImageSearchResults: true });
  const products = selectOfferProducts(feed, appliedFilters, sortId);

  // The filter that was set first goes on offering its other values; the rest count what is shown.
  const first = appliedFilters[0]?.refinementId;
  const ofAll = offerRefinements(feed);
  const refinements = offerRefinements(products).map((refinement, index) =>
    refinement.attributeId === first ? (ofAll[index] ?? refinement) : refinement,
  );

  return {
    offerLink,
    setOfferLink,
    products,
    refinements,
    totalProducts: products.length,
    /** There is nothing to show yet. Products that are there stay while they are asked for anew. */
    isFetching: isLoading,
    isError,
    refetch,
  };
}
