import { useQuery } from "@tanstack/react-query";
import { remote } from "../clients/remote";

export const contentQueryKeys = {
  getContent: (slug: string) => ["contents", slug] as const,
};

/** A page that the content team wrote. One without an `id` doesn't exist. */
export const useGetRemoteContentQuery = ({ slug }: { slug: string }) =>
  useQuery({
    queryKey: contentQueryKeys.getContent(slug),
    queryFn: () => remote.getContent({ slug }),
    gcTime: 0,
  });
