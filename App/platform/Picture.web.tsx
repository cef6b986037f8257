import type { CSSProperties } from "react";
import { StyleSheet } from "react-native";
import type { PictureComponent } from "./Picture.types";
import { whenOnlineAgain } from "./whenOnlineAgain";

/** The browser's own: in a list of hundreds, the library's measures and renders cost frames. */
export const Picture: PictureComponent = ({ source, fit = "cover", onLoad, onError, style, testID }) => (
  <img
    src={source ?? undefined}
    alt=""
    onLoad={onLoad}
    onError={({ currentTarget: picture }) => {
      // Setting the address loads it anew, even when it is the same.
      whenOnlineAgain(() => picture.setAttribute("src", picture.src));
      onError?.();
    }}
    data-testid={testID}
    style={{ ...fill, objectFit: fit, ...(StyleSheet.flatten(style) as CSSProperties) }}
  />
);

const fill: CSSProperties = { position: "absolute", width: "100%", height: "100%" };
