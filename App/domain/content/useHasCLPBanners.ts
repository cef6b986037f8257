import { useGetBannersQuery } from ".";

const everywhere = ["*"];

/** Whether a category has a landing page: the categories that have banners for one do. */
export function useHasCLPBanners(categoryId?: string) {
  const { data: banners = [], isFetched } = useGetBannersQuery(everywhere);
  const checkHasCLPBanners = (id: string) => banners.some(({ location }) => location === `clp/${id}`);
  return {
    hasCLPBanners: Boolean(categoryId) && checkHasCLPBanners(categoryId ?? ""),
    checkHasCLPBanners,
    /** Until the first answer or failure nothing is known. */
    isFetched,
  };
}
