/*
 * Shows the picture with a start button, and after the press puts Playback in the same box. The
 * countdown of the controls lives here, above the switch, so `start` can set it going before
 * Playback is there. The measured width sets the height of both.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Metrics } from "@themes/Metrics";
import { Image } from "expo-image";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Pressable, StyleSheet, View } from "react-native";
import { glyphs } from "./glyphs";
import { Playback, type PlaybackProps } from "./Playback";
import { useControls } from "./useControls";

type VideoPlayerProps = Omit<
  PlaybackProps,
  "uri" | "style" | "controls" | "hasMuteButton" | "showDuration"
> & {
  /**
   * Without it, nothing is drawn after the start.
   */
  uri?: string;
  /** The picture that is shown before the start. */
  thumbnail?: string;
  /** With `videoHeight`, the proportions of the player. */
  videoWidth?: number;
  videoHeight?: number;
  /**
   * Read at the first render alone; later changes do nothing.
   */
  autoplay?: boolean;
  /** Leaves the mute button out; the sound is on all the same. */
  muted?: boolean;
  /**
   * In milliseconds.
   */
  controlsTimeout?: number;
  showDuration?: boolean;
  /**
   * Called by the start button, not by autoplay.
   */
  onStart?: () => void;
  onShowControls?: () => void;
  /** The controls will hide after `controlsTimeout`. */
  onHideControls?: () => void;
};

/** Plays a video in the page, as wide as its place. */
export default function VideoPlayer({
  uri,
  thumbnail,
  videoWidth = 1200,
  videoHeight = 720,
  autoplay = false,
  muted = false,
  controlsTimeout = 7000,
  showDuration = true,
  onStart,
  onShowControls,
  onHideControls,
  onPlayPress,
  onMutePress,
  onProgress,
  onLoad,
  onEnd,
  resizeMode,
  ...props
}: VideoPlayerProps) {
  const { t } = useTranslation();
  // The screen's width until onLayout gives the real one.
  const [width, setWidth] = useState<number>(Metrics.screenWidth);
  const [isStarted, setStarted] = useState(autoplay);
  const controls = useControls({ timeout: controlsTimeout, onShow: onShowControls, onHide: onHideControls });
  // At 400 wide, 1200 by 720 gives a height of 240.
  const box = { width, height: (width * videoHeight) / videoWidth };

  const start = () => {
    onStart?.();
    setStarted(true);
    // The controls are visible from the outset, so the countdown is started without `show` and
    // onShowControls isn't called.
    controls.hideLater();
  };

  // The key gives a new uri a new Playback, so time, length and mute don't carry over. What is
  // left in props goes to the picture as well as to the player.
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {isStarted ? (
        uri && (
          <Playback
            {...props}
            {...{ onPlayPress, onMutePress, onProgress, onLoad, onEnd, resizeMode }}
            key={uri}
            uri={uri}
            controls={controls}
            hasMuteButton={!muted}
            showDuration={showDuration}
            style={box}
          />
        )
      ) : (
        <View style={[tailwind`items-center justify-center bg-black`, box]}>
          {thumbnail && <Image {...props} source={thumbnail} style={StyleSheet.absoluteFill} />}
          <Pressable
            role="button"
            aria-label={t("video.play")}
            onPress={start}
            style={tailwind`h-16 w-16 items-center justify-center rounded-full bg-black/60`}
          >
            <StartGlyph color={Colors.white} width={42} />
          </Pressable>
        </View>
      )}
    </View>
  );
}

/**
 * JSX can't name a key with a dash, hence the constant.
 */
const StartGlyph = glyphs["play-arrow"];
