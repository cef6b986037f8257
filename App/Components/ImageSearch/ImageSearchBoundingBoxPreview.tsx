/*
 * Fits the searched picture into the window's width and the given height, and lays marks over it
 * in a view that is just as large as the drawn picture, so that shares of the picture hold for the
 * view as well. The chosen thing is found by its `offers` and gets the frame; the others get
 * buttons that report their own `offers` through `onSelect`.
 */
import type { VisualSearchOffer } from "@domain/clients/SyteConnector";
import { tailwind } from "@lib/pure/tailwind";
import { Picture } from "@platform/Picture";
import { useTranslation } from "react-i18next";
import { useWindowDimensions, View } from "react-native";
import { BoundingBox } from "./BoundingBox";
import { usePictureSize } from "./usePictureSize";

type ImageSearchBoundingBoxPreviewProps = {
  imageHeight: number;
  imageSource: string;
  bounds: readonly VisualSearchOffer[];
  /** The feed of the chosen thing. */
  activeBound?: string;
  onSelect?: (offers: string) => void;
};

/** The picture that was searched with, and marks on the things found on it. */
export function ImageSearchBoundingBoxPreview({
  imageHeight,
  imageSource,
  bounds,
  activeBound,
  onSelect,
}: ImageSearchBoundingBoxPreviewProps) {
  const { t } = useTranslation();
  const { width: areaWidth } = useWindowDimensions();
  const picture = usePictureSize(imageSource);

  // The marks tell shares of the picture, which leaves room beside it unless it has the area's proportions.
  const scale = picture ? Math.min(areaWidth / picture.width, imageHeight / picture.height) : 1;
  // In an area of 400 by 300, a picture of 1000 by 1500 gets the scale min(0.4, 0.2) = 0.2 and is
  // drawn 200 by 300. Until its size is known, the marks are placed on the whole area.
  const containerWidth = picture ? picture.width * scale : areaWidth;
  const containerHeight = picture ? picture.height * scale : imageHeight;

  const markOf = ({ center, b0, b1 }: VisualSearchOffer) => ({
    center,
    topLeftPosition: b0,
    bottomRightPosition: b1,
    containerWidth,
    containerHeight,
  });
  // This is the same object as in `bounds`, which is why `bound !== active` can leave it out
  // below. When no feed matches, it is undefined and every thing gets a button.
  const active = bounds.find(({ offers }) => offers === activeBound);

  // The frame comes before the buttons, so its dimming lies under them. It also keeps its place in
  // the tree when another thing is chosen, and so moves there instead of being mounted anew.
  // Labels count by the index in `bounds`, so a thing keeps its number whichever is chosen.
  return (
    <View style={[tailwind`items-center justify-center`, { height: imageHeight }]}>
      <View style={{ width: containerWidth, height: containerHeight }}>
        <Picture source={imageSource} fit="contain" />
        {active && <BoundingBox active {...markOf(active)} testID="bb-active" />}
        {bounds.map(
          (bound, index) =>
            bound !== active && (
              <BoundingBox
                key={bound.offers}
                {...markOf(bound)}
                onPress={() => onSelect?.(bound.offers)}
                aria-label={t("imageSearch.results.object", { number: index + 1 })}
                testID={`bb-${bound.offers}`}
              />
            ),
        )}
      </View>
    </View>
  );
}
