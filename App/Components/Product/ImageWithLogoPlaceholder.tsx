/*
 * Lays the shop's monogram over a picture and swaps the two by opacity. The picture is mounted
 * from the start, as it has to load while hidden; its load event goes to useLoadedPicture, whose
 * isLoaded then shows the picture and hides the monogram. With no load event the monogram stays.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Picture } from "@platform/Picture";
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewProps } from "react-native";
import type { ClassInput } from "twrnc";
import { Icon } from "../DesignSystem/Icon/Icon";
import { useLoadedPicture } from "./useLoadedPicture";

/**
 * Resize modes of React Native on the left, the fits that Picture takes on the right; just
 * "stretch" has another name there.
 */
const fits = { contain: "contain", cover: "cover", stretch: "fill" } as const;

type ImageWithLogoPlaceholderProps = {
  source?: string | null;
  resizeMode?: keyof typeof fits;
  /** Of the box, which fills its parent. */
  style?: ViewProps["style"];
  containerClassName?: ClassInput;
  /**
   * Comes after the hiding style, so an opacity set here would show the picture before it has
   * loaded.
   */
  imageStyles?: StyleProp<ImageStyle>;
  testId?: string;
  onLayout?: ViewProps["onLayout"];
  onLoad?: () => void;
};

/** A picture, and the shop's monogram in its place while it isn't there: not yet, or not at all. */
export function ImageWithLogoPlaceholder({
  source,
  resizeMode = "contain",
  style,
  containerClassName,
  imageStyles,
  testId,
  onLayout,
  onLoad,
}: ImageWithLogoPlaceholderProps) {
  const { isLoaded, onLoad: keep } = useLoadedPicture(source);
  return (
    <View style={[tailwind.style("h-full w-full", containerClassName), style]} onLayout={onLayout}>
      <Picture
        source={source}
        fit={fits[resizeMode]}
        onLoad={() => {
          // The hook is told first, then the caller, whose onLoad adds to it and can't replace it.
          keep();
          onLoad?.();
        }}
        style={[!isLoaded && styles.hidden, imageStyles]}
        {...testProperties(testId)}
      />
      <View pointerEvents="none" style={[styles.placeholder, isLoaded && styles.hidden]}>
        <Icon iconName="LogoMonogram" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  placeholder: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
