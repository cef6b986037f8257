/*
 * Pages through a product's pictures, with its video last, and keeps pager, pagination, keys and
 * lightbox in step. The selected page comes back from the pager's event; clamped to the pages
 * there are, it decides what is loaded, what can be focused and which picture the caller is told
 * of. Turns from the ref, the pagination and the keys go through one setPage, which only asks the
 * pager. A press on a picture opens the lightbox at the same index.
 */
import { useLightbox } from "@hooks/useLightbox";
import { tailwind } from "@lib/pure/tailwind";
import { focusOn } from "@platform/focus";
import { PagerView } from "@platform/PagerView";
import type { PagerHandle } from "@platform/PagerView.types";
import {
  type ComponentRef,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { useTranslation } from "react-i18next";
import { Pressable, View } from "react-native";
import { ImageWithLogoPlaceholder } from "../../Product/ImageWithLogoPlaceholder";
import { ImageLightbox } from "./ImageLightbox";
import { isNear } from "./isNear";
import { PDPPagination } from "./PDPPagination";
import { turnByKeys } from "./turnByKeys";
import { useVimeoConfig } from "./useVimeoConfig";
import { VimeoPlayer } from "./VimeoPlayer";

/** Turns to a page. */
export type MediaCarouselHandle = Pick<PagerHandle, "setPage">;

type MediaCarouselProps = {
  ref?: Ref<MediaCarouselHandle>;
  /** The addresses of the product's pictures. */
  images: readonly string[];
  video?: string | null;
  /** Told which picture is in view, also the first. A video tells its still picture, once that is known. */
  onSelectImage?: (image?: string) => void;
};

const MOST_PAGES = 12;

/** A product's pictures and its video side by side. A picture opens over the whole screen. */
export function MediaCarousel({ ref, images, video, onSelectImage }: MediaCarouselProps) {
  const { t } = useTranslation();
  const { vimeoThumb } = useVimeoConfig(video);
  const { ref: lightbox, openPage } = useLightbox();
  const pager = useRef<PagerHandle>(null);
  const pages = useRef<(ComponentRef<typeof View> | null)[]>([]);
  // The pager's last report, which may lie past the end once the pictures change: with 8 selected
  // and 5 pages left, activeIndex becomes 4. With no pages it is 0, not -1.
  const [selected, setSelected] = useState(0);
  /** The first picture of those that one is here of: the others follow it. */
  const [begun, setBegun] = useState<string>();

  // The video takes one of the twelve places: of 15 pictures 11 are shown beside a video, and 12
  // without one. The cut keeps the front of the list, so an index here means the same picture in
  // the lightbox, which gets the full list.
  const pictures = images.slice(0, video ? MOST_PAGES - 1 : MOST_PAGES);
  const length = pictures.length + (video ? 1 : 0);
  // Another colour may have fewer pictures.
  const activeIndex = Math.max(0, Math.min(selected, length - 1));
  // The video's page follows the last picture, so its index equals pictures.length.
  const shown = video && activeIndex === pictures.length ? vimeoThumb : pictures[activeIndex];

  // An effect event calls the latest onSelectImage without being a dependency, so a caller that
  // passes a new function on each render isn't told the same picture again.
  const tell = useEffectEvent((image?: string) => onSelectImage?.(image));
  useEffect(() => tell(shown), [shown]);

  // The active page loads at once, while the pages near it wait until a picture of this set has
  // loaded. begun holds the first address of that set, so a set that starts with another picture
  // makes its neighbours wait again.
  const isDue = (page: number) =>
    page === activeIndex || (begun === pictures[0] && isNear(page, activeIndex));

  const setPage = (page: number) => pager.current?.setPage(page);
  useImperativeHandle(ref, () => ({ setPage }));

  const turn = (step: number) => {
    const next = activeIndex + step;
    // Turning stops at the ends: on the last of 5 pages a step of 1 gives 5 and is ignored.
    if (next < 0 || next >= length) return;
    setPage(next);
    // Only the active picture can be reached by tab, so the focus has to move along with the page.
    // The video's page registers no view, and null is passed for it.
    focusOn(pages.current[next] ?? null);
  };

  // Stands below the hooks, which have to run on each render. It applies only when there is
  // neither a picture nor a video.
  if (length === 0) return <ImageWithLogoPlaceholder />;

  return (
    <View
      role="group"
      aria-label={t("gallery.pictures")}
      style={tailwind`flex-1`}
      onKeyDown={(event) => turnByKeys(event, turn)}
    >
      <PagerView
        ref={pager}
        turnsByMouse
        style={tailwind`flex-1`}
        onPageSelected={setSelected}
        testID={video ? undefined : "carousel-pager"}
      >
        {[
          ...pictures.map((picture, index) => (
            <Pressable
              // biome-ignore lint/suspicious/noArrayIndexKey: another colour's picture takes the page over
              key={`carousel_image_${index}`}
              ref={(page) => {
                // React passes null when the page is removed, which clears its slot, so turn
                // doesn't focus a view that is gone.
                pages.current[index] = page;
              }}
              role="button"
              aria-label={t("gallery.enlarge", { number: index + 1 })}
              tabIndex={index === activeIndex ? 0 : -1}
              onPress={() => openPage(index)}
              style={tailwind`flex-1 bg-white`}
              testID={`carousel_image_${index}`}
            >
              <ImageWithLogoPlaceholder
                source={isDue(index) ? picture : undefined}
                resizeMode="cover"
                onLoad={() => setBegun(pictures[0])}
              />
            </Pressable>
          )),
          video && (
            <View key="video" style={tailwind`flex-1`}>
              {isDue(pictures.length) && <VimeoPlayer url={video} />}
            </View>
          ),
        ]}
      </PagerView>
      <PDPPagination testID="pdp-pagination" length={length} activeIndex={activeIndex} onPress={setPage} />
      <ImageLightbox ref={lightbox} source={images} />
    </View>
  );
}
