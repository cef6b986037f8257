import { Pagination } from "@components/DesignSystem/Pagination/Pagination";
import { ImageWithLogoPlaceholder } from "@components/Product/ImageWithLogoPlaceholder";
import { tailwind } from "@lib/pure/tailwind";
import { PagerView } from "@platform/PagerView";
import type { PagerHandle } from "@platform/PagerView.types";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

/** The product in the chosen colour, above the colours to choose from. The last picture leads on to the first. */
export function VariationPictures({ images }: { images: readonly string[] }) {
  const { t } = useTranslation();
  const pager = useRef<PagerHandle>(null);
  const [shown, setShown] = useState(0);
  const count = images.length;
  if (!count) return null;

  // Beyond either end stands the picture of the other one.
  const pages = count > 1 ? [images[count - 1], ...images, images[0]] : images;
  const first = count > 1 ? 1 : 0;
  const pictureOf = (page: number) => (page - first + count) % count;

  function isNear(page: number) {
    const distance = Math.abs(pictureOf(page) - shown);
    return Math.min(distance, count - distance) <= 1;
  }

  /** At rest on a picture's double, the pager goes on from the picture itself. */
  function leaveDouble(page: number, offset: number) {
    const own = pictureOf(page) + first;
    if (offset < 0.01 && own !== page) pager.current?.setPageWithoutAnimation(own);
  }

  return (
    // As wide as a phone: a strip over a tablet's whole width would show next to nothing of the product.
    <View
      role="group"
      aria-label={t("gallery.pictures")}
      style={tailwind`h-[180px] w-full max-w-[480px] self-center`}
    >
      <PagerView
        // Another colour starts at its first picture.
        key={images[0]}
        ref={pager}
        turnsByMouse
        initialPage={first}
        onPageSelected={(page) => setShown(pictureOf(page))}
        onPageScroll={leaveDouble}
        style={tailwind`flex-1`}
      >
        {pages.map((image, page) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two pages may show the same picture
          <View key={page} style={tailwind`flex-1`}>
            {isNear(page) && <ImageWithLogoPlaceholder source={image} resizeMode="cover" />}
          </View>
        ))}
      </PagerView>
      {count > 1 && (
        <Pagination length={count} activeIndex={shown} containerClassName="absolute inset-x-0 bottom-0" />
      )}
    </View>
  );
}
