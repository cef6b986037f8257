import { tailwind } from "@lib/pure/tailwind";
import { whenOnlineAgain } from "@platform/whenOnlineAgain";
import { Images } from "@themes/Images";
import { Metrics } from "@themes/Metrics";
import { Image, ImageBackground, type ImageProps } from "expo-image";
import { type ReactNode, useState } from "react";
import { ActivityIndicator, type ColorValue, type StyleProp, View, type ViewStyle } from "react-native";

const fits = { contain: "contain", cover: "cover", stretch: "fill", center: "scale-down" } as const;

export type FitImageProps = Omit<ImageProps, "resizeMode"> & {
  resizeMode?: keyof typeof fits;
  width?: number;
  /** Height by width, where it is known before the picture is there. */
  proportion?: number;
  indicatorColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: ImageProps["style"];
  children?: ReactNode;
};

/** A picture as wide as asked for and as high as its proportions make it. */
export function FitImage({
  source,
  width = Metrics.screenWidth,
  proportion,
  indicatorColor,
  containerStyle,
  imageStyle,
  resizeMode = "contain",
  onLoad,
  onError,
  ...props
}: FitImageProps) {
  const [measured, setMeasured] = useState(0);
  const [status, setStatus] = useState<"loading" | "loaded" | "failed">("loading");
  // Nobody tells that a picture without an address failed.
  const hasFailed = status === "failed" || !hasAddress(source);

  // A recycled row gets another picture: what happened to the last one says nothing about it.
  const address = JSON.stringify(source);
  const [shownAddress, setShownAddress] = useState(address);
  if (address !== shownAddress) {
    setShownAddress(address);
    setStatus("loading");
  }

  const Picture = props.children ? ImageBackground : Image;
  return (
    <View style={containerStyle}>
      <Picture
        source={hasFailed ? Images.img_no_photo : source}
        contentFit={fits[resizeMode]}
        accessibilityLabel={props.alt} // the browser hears of `alt` only this way
        style={[{ width, height: width * (proportion ?? measured) }, imageStyle]}
        onLoad={(event) => {
          const { width: naturalWidth, height } = event.source;
          if (naturalWidth) setMeasured(height / naturalWidth);
          if (!hasFailed) setStatus("loaded");
          onLoad?.(event);
        }}
        onError={(event) => {
          setStatus("failed");
          whenOnlineAgain(() => setStatus((now) => (now === "failed" ? "loading" : now)));
          onError?.(event);
        }}
        {...props}
      />
      {status === "loading" && !hasFailed && (
        <View style={tailwind`absolute inset-x-0 top-0 min-h-full justify-center p-5`} pointerEvents="none">
          <ActivityIndicator color={indicatorColor} />
        </View>
      )}
    </View>
  );
}

const hasAddress = (source: ImageProps["source"]) =>
  typeof source === "object" && source && "uri" in source ? Boolean(source.uri) : Boolean(source);
