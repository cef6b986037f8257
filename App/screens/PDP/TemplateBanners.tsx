import { BannersContainer } from "@components/Contents/Banners/BannersContainer";
import { useGetBannersQuery } from "@domain/content";
import { useHeaderHeight } from "@react-navigation/elements";
import { View } from "react-native";

/** What a house with a look of its own shows above its products: below the header, which floats. */
export function TemplateBanners({ location = "" }: { location?: string }) {
  const marginTop = useHeaderHeight();
  const { data } = useGetBannersQuery([location]);
  if (!location || !data?.length) return null;
  return (
    <View style={{ marginTop }}>
      <BannersContainer banners={data} keyPrefix={location} disableVirtualization />
    </View>
  );
}
