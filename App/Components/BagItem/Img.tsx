import { Picture } from "@platform/Picture";
import { useState } from "react";
import { ActivityIndicator, type ImageStyle, type StyleProp, StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";

type ImgProps = { src?: string; style?: StyleProp<ImageStyle> };

/** Fills its box with a picture. Only the first one is waited for: a later one takes its place at once. */
export function Img({ src, style }: ImgProps) {
  const [isSettled, setIsSettled] = useState(false);
  const isLoading = !!src && !isSettled;
  const handleLoadEnd = () => setIsSettled(true);
  return (
    <View style={StyleSheet.absoluteFill}>
      {isLoading && <ActivityIndicator style={StyleSheet.absoluteFill} />}
      <Animated.View style={[StyleSheet.absoluteFill, fading, { opacity: isLoading ? 0 : 1 }]}>
        {!!src && (
          <Picture source={src} fit="cover" onLoad={handleLoadEnd} onError={handleLoadEnd} style={style} />
        )}
      </Animated.View>
    </View>
  );
}

const fading = {
  transitionProperty: "opacity",
  transitionDuration: "300ms",
  transitionTimingFunction: "ease-in-out",
} as const;
