import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import { useGetBannersQuery } from "@domain/content";
import { BannersContainer } from "./BannersContainer";
import { BannersSkeleton } from "./BannersSkeleton";
import { NoBanners } from "./NoBanners";

/** What the content server shows at a place of its own, as long as a screen has room for. */
export function LocationBanners({ location }: { location: string }) {
  const { data, isFetching, isPending, isError, refetch } = useGetBannersQuery([location]);
  const refresh = () => void refetch();

  if (data?.length) {
    return (
      <BannersContainer keyPrefix={location} banners={data} isLoading={isFetching} onRefresh={refresh} />
    );
  }
  if (isFetching || isPending) return <BannersSkeleton />;
  return isError ? <LoadFailure onRetry={refresh} /> : <NoBanners onRefresh={refresh} />;
}
