/*
 * Shows a picture in a `Portal`, lets a finger pull a frame over it and reports the framed part.
 * The frame is kept in shares of the picture, the unit that `onDone` hands out, and is turned into
 * points only for drawing. `grab` remembers where a touch began, and `drag` works out each move
 * from that start through `dragFrame`. Nothing here closes the layer: the caller has to stop
 * drawing it once `onDone` is called.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import { Portal } from "@components/DesignSystem/Portal/Portal";
import { Text } from "@components/DesignSystem/Text/Text";
import { useLayout } from "@hooks/useLayout";
import { tailwind } from "@lib/pure/tailwind";
import { Picture } from "@platform/Picture";
import type { PicturePart, PictureToCrop } from "@platform/photos.types";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { type GestureResponderEvent, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BoundingBoxMask } from "./BoundingBoxMask";
import { dragFrame, type Grip, gripAt, WHOLE } from "./cropFrame";

type PictureCropperProps = {
  picture: PictureToCrop;
  /** With the part that was chosen, or without one when the shopper gives up. */
  onDone: (part?: PicturePart) => void;
};

/** A picture under a frame that fingers drag to what the shopper means. */
export function PictureCropper({ picture, onDone }: PictureCropperProps) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const area = useLayout();
  // Starting with the whole picture means that a shopper who confirms without dragging gets all of
  // it, not the undefined that stands for giving up.
  const [frame, setFrame] = useState(WHOLE);
  // A ref, as nothing drawn depends on it. It isn't cleared when the finger lifts; the next `grab`
  // overwrites it.
  const start = useRef<{ x: number; y: number; frame: PicturePart; grip: Grip }>(undefined);

  // The smaller ratio lets the picture fit both ways: 1200 by 1600 in an area of 300 by 600 gives
  // min(0.25, 0.375) = 0.25, so 300 by 400. While the area's width is 0 the picture isn't drawn,
  // and so the handlers that divide by its size can't run.
  const scale = Math.min(area.width / picture.width, area.height / picture.height);
  const [width, height] = [picture.width * scale, picture.height * scale];

  // The location is measured from the touched view. Because the content inside has
  // `pointerEvents="none"`, that is always the view of the picture's size. The page position is
  // kept for measuring the way the finger goes.
  const grab = ({ nativeEvent: { locationX, locationY, pageX: x, pageY: y } }: GestureResponderEvent) => {
    start.current = { x, y, frame, grip: gripAt({ x: locationX / width, y: locationY / height }, frame) };
  };
  const drag = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    if (!start.current) return;
    const { x, y, frame: first, grip } = start.current;
    // On a picture 300 points wide, 30 points to the right are a move of 0.1. Since it is applied
    // to the frame as it was at the start, a finger that went past a limit and comes back finds
    // the side under it again, with no offset built up.
    setFrame(dragFrame(first, grip, { x: (pageX - x) / width, y: (pageY - y) / height }));
  };

  const box = {
    left: frame.left * width,
    top: frame.top * height,
    right: frame.right * width,
    bottom: frame.bottom * height,
  };
  const title = t("imageSearch.crop.title");
  // The picture claims a touch at once and refuses to give it up, so no other view can take over a
  // drag halfway. Going back and cancelling both call `onDone` without a part.
  return (
    <Portal isOpen onBack={() => onDone()} label={title}>
      <View
        style={[
          tailwind`flex-1 gap-6 bg-black px-6`,
          { paddingTop: insets.top + 16, paddingBottom: insets.bottom + 16 },
        ]}
      >
        <Text role="heading" fontWeight="medium" className="text-center text-white">
          {title}
        </Text>
        <View onLayout={area.onLayout} style={tailwind`flex-1 items-center justify-center`}>
          {width > 0 && (
            <View
              onStartShouldSetResponder={() => true}
              onResponderTerminationRequest={() => false}
              onResponderGrant={grab}
              onResponderMove={drag}
              style={{ width, height }}
            >
              <View pointerEvents="none" style={tailwind`flex-1`}>
                <Picture source={picture.uri} fit="fill" />
                <BoundingBoxMask containerWidth={width} containerHeight={height} {...box} />
                <View
                  style={[
                    tailwind`absolute rounded-md border-2 border-white`,
                    {
                      left: box.left,
                      top: box.top,
                      width: box.right - box.left,
                      height: box.bottom - box.top,
                    },
                  ]}
                />
              </View>
            </View>
          )}
        </View>
        <View style={tailwind`flex-row gap-4`}>
          <Button
            title={t("cancel")}
            variant="tertiary-white"
            onPress={() => onDone()}
            containerClassName="flex-1"
          />
          <Button
            title={t("points.done")}
            variant="secondary"
            onPress={() => onDone(frame)}
            containerClassName="flex-1"
          />
        </View>
      </View>
    </Portal>
  );
}
