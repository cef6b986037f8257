import { keepPreviousData, useQuery } from "@tanstack/react-query";
import { remote } from "../clients/remote";

export const contentQueryKeys = {
  getContent: (slug: string) => ["contents", slug] as const,
};

/** A page that the content team wrote. One without an `id` doesn't exist. */
export const useGetRemoteContentQuery = ({ slug }: { slug: string }) =>
  useQuery({
    queryKey: contentQueryKeys.getContent(slug),
    queryFn: () => remote.getContent({ slug }),
    meta: { keepOnDevice: true },
    // The page of a product stays while that of its chosen variant loads.
    placeholderData: keepPreviousData,
    gcTime: 0,
  });
