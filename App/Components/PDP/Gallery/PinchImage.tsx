import { StyleSheet, View } from "react-native";
import { GestureDetector, type PinchGestureActiveEvent, usePinchGesture } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { ImageWithLogoPlaceholder } from "../../Product/ImageWithLogoPlaceholder";

/** A picture that grows under two fingers, about the point between them, and goes back when they leave. */
export function PinchImage({ source }: { source: string }) {
  const scale = useSharedValue(1);
  const focal = useSharedValue({ x: 0, y: 0 });
  const size = useSharedValue({ width: 0, height: 0 });

  const config = {
    // One finger turns the pages of a browser. The detector's own property of this name gets lost.
    touchAction: "pan-x",
    onUpdate: (event: PinchGestureActiveEvent) => {
      "worklet";
      scale.set(event.scale);
      focal.set({ x: event.focalX, y: event.focalY });
    },
    onDeactivate: () => {
      "worklet";
      scale.set(withTiming(1));
    },
  };
  const pinch = usePinchGesture(config);

  const zoom = useAnimatedStyle(() => {
    const { width, height } = size.get();
    const growth = scale.get() - 1;
    return {
      transform: [
        { translateX: (width / 2 - focal.get().x) * growth },
        { translateY: (height / 2 - focal.get().y) * growth },
        { scale: scale.get() },
      ],
    };
  });

  return (
    <GestureDetector gesture={pinch}>
      <View style={styles.page}>
        <Animated.View style={[styles.page, zoom]}>
          <ImageWithLogoPlaceholder
            source={source}
            onLayout={({ nativeEvent }) => size.set(nativeEvent.layout)}
          />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ page: { width: "100%", height: "100%" } });
