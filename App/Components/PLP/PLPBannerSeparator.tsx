import { useGetBannersQuery } from "@domain/content";
import { BannersContainer } from "../Contents/Banners/BannersContainer";

/** The place between two rows of products; `orderedNumber` is the first product's of the row above. */
export const bannerSlot = (location: string, orderedNumber: number) =>
  `${location}-row-${Math.ceil(orderedNumber / 2)}`;

type PLPBannerSeparatorProps = { location: string; orderedNumber: number };

export function PLPBannerSeparator({ location, orderedNumber }: PLPBannerSeparatorProps) {
  const slot = bannerSlot(location, orderedNumber);
  const { data: banners } = useGetBannersQuery([slot]);
  if (!banners?.length) return null;
  return <BannersContainer banners={banners} keyPrefix={`plp-sp-${slot}`} disableVirtualization />;
}
