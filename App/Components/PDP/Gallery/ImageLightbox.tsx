/*
 * Slides a full-screen sheet with one picture or several over the app, driven through its ref. The
 * pictures are mounted after the first show and kept from then on, so a page asked for earlier is
 * held in state, and a later one goes straight to the mounted pictures. The ref, the back action
 * and the close button all hide the sheet through the same function.
 */
import type { LightboxHandle } from "@hooks/useLightbox";
import { tailwind } from "@lib/pure/tailwind";
import { type Ref, useDeferredValue, useImperativeHandle, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, useWindowDimensions } from "react-native";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Icon } from "../../DesignSystem/Icon/Icon";
import { Portal } from "../../DesignSystem/Portal/Portal";
import { LightboxPictures, type LightboxPicturesHandle } from "./LightboxPictures";
import { PinchImage } from "./PinchImage";

type ImageLightboxProps = { ref?: Ref<LightboxHandle>; source: string | readonly string[] };

/** Pictures over the whole screen, to look at closely. */
export function ImageLightbox({ ref, source }: ImageLightboxProps) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const pictures = useRef<LightboxPicturesHandle>(null);
  const [isVisible, setVisible] = useState(false);
  /** The pictures are made when they are first asked for, and then stay as they were left. */
  const [wasVisible, setWasVisible] = useState(false);
  // Matters only until the pictures are mounted, as they take their starting page from it.
  const [initialPage, setInitialPage] = useState(0);
  // The ground slides in at once, even where it takes a while to make them.
  const hasPictures = useDeferredValue(wasVisible);

  // Leaves wasVisible as it is, and with it the mounted pictures and their page.
  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({
    show() {
      setVisible(true);
      setWasVisible(true);
    },
    hide,
    setPage(index) {
      // Before the first show nothing is mounted, so an index of 3 is stored and becomes the
      // starting page. Once mounted, the pictures keep a page of their own that no longer follows
      // initialPage, and have to be told directly.
      if (pictures.current) pictures.current.setPage(index);
      else setInitialPage(index);
    },
  }));

  // Far enough down to clear the screen: a height of 800 with insets of 50 and 30 puts the sheet
  // 880 below its place. Adding the insets covers a window height that leaves them out.
  const below = { transform: [{ translateY: height + top + bottom }] };
  return (
    <Portal isOpen={isVisible} onBack={hide} label={t("gallery.pictures")}>
      <Animated.View
        style={[
          tailwind`absolute inset-0 bg-white`,
          { paddingTop: top, paddingBottom: bottom },
          slide,
          isVisible ? above : [below, waiting],
        ]}
      >
        {hasPictures &&
          (typeof source === "string" ? (
            <PinchImage source={source} />
          ) : (
            <LightboxPictures
              ref={pictures}
              source={source}
              initialPage={initialPage}
              isVisible={isVisible}
            />
          ))}
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={t("_close")}
          onPress={hide}
          style={[tailwind`absolute left-2 h-12 w-12 items-center justify-center`, { top: top + 8 }]}
          testID="lightbox-close"
        >
          <Icon iconName="CloseBig" />
        </TouchableOpacity>
      </Animated.View>
    </Portal>
  );
}

/**
 * Reanimated's view animates the change of transform by itself, so switching between the two
 * resting places below is all that the sheet needs to move.
 */
const slide = { transitionProperty: "transform", transitionDuration: 300 } as const;
const above = { transform: [{ translateY: 0 }] };
/**
 * Applied only while hidden, so the way out starts 300 ms late and the way in at once.
 */
const waiting = { transitionDelay: 300 };
