import { startTrace, TraceName } from "@analytics/traces";
import { useEffect, useMemo, useRef } from "react";
import { useOcapiCategories, useRemoteCategories } from "./categoryQueries";
import { buildCategoryTree } from "./categoryTree";
import { mergeCategoryData } from "./mergeCategoryData";

/** The categories as shoppers see them, from the top level down. */
export function useMergedCategories() {
  const shop = useOcapiCategories();
  const overrides = useRemoteCategories();
  const mergedData = useMemo(
    () => buildCategoryTree(mergeCategoryData(shop.data, overrides.data)),
    [shop.data, overrides.data],
  );
  useLoadTrace(mergedData.length > 0);

  async function refetch() {
    const trace = await startTrace(TraceName.CATEGORIES_LOAD);
    trace.putAttribute("mode", "refresh");
    await shop
      .refetch()
      .then(() => overrides.refetch())
      .finally(() => trace.stop());
  }

  return {
    mergedData,
    isLoading: shop.isLoading || overrides.isLoading,
    /** As long as this is true, a category that isn't there may still come. */
    isFetching: shop.isFetching || overrides.isFetching,
    refetch,
  };
}

/** Measures from the first look at the tree until there is one. */
function useLoadTrace(isThere: boolean) {
  const trace = useRef<ReturnType<typeof startTrace>>(undefined);

  useEffect(() => {
    trace.current = startTrace(TraceName.CATEGORIES_LOAD);
  }, []);

  useEffect(() => {
    if (!isThere) return;
    trace.current?.then((running) => {
      running.putAttribute("mode", "default");
      return running.stop();
    });
    trace.current = undefined;
  }, [isThere]);
}
