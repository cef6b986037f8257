import { judge } from "@lib/pure/shapes";
import { useQuery } from "@tanstack/react-query";
import { useEffect, useState } from "react";
import { ocapi } from "../clients/ocapi";
import type { ShopCategory } from "../clients/ocapi.types";
import { remote } from "../clients/remote";
import { ROOT_CATEGORY_ID } from "./categoryTree";
import { type CmsCategories, cmsCategories } from "./MergedCategory";

const noCategories: ShopCategory[] = [];
const noOverrides: CmsCategories = {};

async function loadCategories() {
  const { categories } = await ocapi.getCategories({ levels: 4 });
  return categories?.find(({ id }) => id === ROOT_CATEGORY_ID)?.categories ?? noCategories;
}

/** The shop's own category tree. */
export function useOcapiCategories() {
  const {
    data = noCategories,
    isPending,
    isFetching,
    refetch,
  } = useQuery({
    queryKey: ["mergedCategories"],
    queryFn: loadCategories,
    meta: { keepOnDevice: true },
  });
  // Pending also covers the moment in which the stored answers are read.
  return { data, isLoading: isPending, isFetching, refetch };
}

/** Then the tree shows without the changes. They come when they are there. */
const PATIENCE_MS = 2500;

/** What the content server changes in it. */
export function useRemoteCategories() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  const { data, isPending, isFetching, refetch } = useQuery({
    queryKey: ["cmsCategories"],
    queryFn: async () => judge(await remote.getCategories({ apiVersion: "v1" }), cmsCategories),
    meta: { keepOnDevice: true },
  });
  return { data: data ?? noOverrides, isLoading: isPending && !isLate, isFetching, refetch };
}
