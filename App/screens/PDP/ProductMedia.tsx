import { Icon } from "@components/DesignSystem/Icon/Icon";
import { Text } from "@components/DesignSystem/Text/Text";
import { MediaCarousel } from "@components/PDP/Gallery/MediaCarousel";
import { useRemoteConfig } from "@config/remoteConfig";
import type { DisplayTemplate } from "@domain/content";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View, type ViewStyle } from "react-native";
import { OpeningPicture } from "./OpeningPicture";

type ProductMediaProps = {
  images: string[];
  video?: string | null;
  /** The picture to begin with. */
  seenPicture?: string | null;
  /** Gets the address of the picture in view. */
  onSimilarSearchPress: (picture: string) => void;
  template?: DisplayTemplate;
  style: ViewStyle;
};

/** The row of dots below several pictures. */
const DOTS = 24;

/** A product's pictures, and the way to products that look like it. */
export function ProductMedia({
  images,
  video,
  seenPicture,
  onSimilarSearchPress,
  template,
  style,
}: ProductMediaProps) {
  const { t } = useTranslation();
  const [shownImage, setShownImage] = useState<string>();

  const hasDots = images.length !== 1 || Boolean(video);
  const canSearch = useRemoteConfig("ENABLE_IMAGE_SEARCH");
  const hasSearch = canSearch && images.length > 0 && !template?.pdp?.hideSimilarProduct;

  return (
    <View style={tailwind.style(style, template?.pdp?.imageCarousel)}>
      <MediaCarousel images={images} video={video} onSelectImage={setShownImage} />
      {seenPicture && (
        <OpeningPicture source={seenPicture} next={images[0]} style={{ bottom: hasDots ? DOTS : 0 }} />
      )}
      {hasSearch && (
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.8}
          onPress={() => onSimilarSearchPress(shownImage ?? "")}
          // Above the opening picture, which a browser draws last while it fades away.
          style={tailwind`absolute bottom-11 z-10 h-11 flex-row items-center self-center rounded-full bg-white/80 px-4`}
          {...testProperties("pdp_similiar_product")}
        >
          <Icon iconName="SimilarProducts" width={24} height={24} />
          <Text className="ml-2 text-xs">{t("pdp.similiarProduct")}</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}
