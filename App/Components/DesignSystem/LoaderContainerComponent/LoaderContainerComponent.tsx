/*
 * Draws the content and, while loading, an overlay as the last child, so it lies on top. The
 * content stays mounted below and keeps its state through the loading.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { Loader } from "../Loader/Loader";
import ScreenView, { type ScreenViewProps } from "../ScreenView/ScreenView";
import { Text } from "../Text/Text";
import { Blur } from "./Blur";

type Overlay = {
  variant?: "main" | "small" | "loader-with-text";
  /** The caption of "loader-with-text". */
  title?: string;
  /** Leaves the content behind "loader-with-text" as it is. */
  disableBackground?: boolean;
};

/** A screen whose content is covered while `loading`. */
export function LoaderContainerComponent({
  children,
  loading = false,
  variant,
  title,
  disableBackground,
  ...frame
}: ScreenViewProps & Overlay & { loading?: boolean }) {
  return (
    <ScreenView {...frame}>
      {children}
      {loading && <LoadingOverlay variant={variant} title={title} disableBackground={disableBackground} />}
    </ScreenView>
  );
}

/**
 * Fills the parent and centres what is in it; the box inside is sized by each variant.
 */
const COVER = "absolute inset-0 items-center justify-center";
const BOX = "items-center justify-center rounded-xl bg-fader";

/**
 * Two variants return early; "main" and no variant at all share the last return.
 */
function LoadingOverlay({ variant, title, disableBackground = false }: Overlay) {
  if (variant === "small") {
    return (
      <View style={tailwind.style(COVER, "z-50")}>
        <View style={tailwind.style(BOX, "h-16 w-16")}>
          <Loader />
        </View>
      </View>
    );
  }
  // The blur comes before the box so that it lies under it. With `disableBackground` there is no
  // blur, and the cover gets the `z-50` instead.
  if (variant === "loader-with-text") {
    return (
      <>
        {!disableBackground && <Blur />}
        <View style={tailwind.style(COVER, disableBackground && "z-50")}>
          <View style={tailwind.style(BOX, "min-h-36 w-36 p-2")}>
            <Loader containerClassName="mb-2.5" />
            <Text fontWeight="medium" className="text-center text-sm leading-[22px] text-white">
              {title}
            </Text>
          </View>
        </View>
      </>
    );
  }
  // The opacity belongs to the whole view, so the loader is drawn at 70% too.
  return (
    <View style={tailwind.style(COVER, "bg-black opacity-70")}>
      <Loader />
    </View>
  );
}
