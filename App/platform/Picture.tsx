import { Image } from "expo-image";
import { useState } from "react";
import { StyleSheet } from "react-native";
import type { PictureComponent } from "./Picture.types";
import { whenOnlineAgain } from "./whenOnlineAgain";

export const Picture: PictureComponent = ({ source, fit, onError, style, ...props }) => {
  const [attempt, setAttempt] = useState(0);
  return (
    <Image
      key={attempt}
      source={source}
      // A recycled tile must not show its last picture until the new one is there.
      recyclingKey={source}
      contentFit={fit}
      style={[StyleSheet.absoluteFill, style]}
      onError={() => {
        whenOnlineAgain(() => setAttempt((last) => last + 1));
        onError?.();
      }}
      {...props}
    />
  );
};
