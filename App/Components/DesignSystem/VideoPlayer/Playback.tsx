/*
 * Runs the video and draws its controls over it. Presses command the player through the `video`
 * handle and set the state at once; the player's events then correct that state. While the knob is
 * held, `seeking` shuts those events out and the knob alone sets the time. The full bar shows
 * while the controls are visible or the video is paused, else a thin progress line.
 */
import { tailwind } from "@lib/pure/tailwind";
import { VideoView } from "@platform/VideoView";
import type { VideoHandle, VideoViewProps } from "@platform/VideoView.types";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { Pressable, StyleSheet, View } from "react-native";
import { Text } from "../Text/Text";
import { GlyphButton } from "./GlyphButton";
import { getDurationTime } from "./getDurationTime";
import { SeekBar, shareOf } from "./SeekBar";
import type { useControls } from "./useControls";

export type PlaybackProps = Omit<VideoViewProps, "ref" | "muted" | "onLoad" | "onPlayingChange"> & {
  controls: ReturnType<typeof useControls>;
  hasMuteButton: boolean;
  showDuration: boolean;
  onPlayPress?: () => void;
  onMutePress?: (muted: boolean) => void;
  onLoad?: () => void;
};

/** The started video, under its controls. */
export function Playback({
  controls,
  hasMuteButton,
  showDuration,
  onPlayPress,
  onMutePress,
  onProgress,
  onLoad,
  onEnd,
  style,
  ...props
}: PlaybackProps) {
  const { t } = useTranslation();
  const video = useRef<VideoHandle>(null);
  // True before the player reports anything, so the first button offered is pause.
  const [isPlaying, setPlaying] = useState(true);
  const [isMuted, setMuted] = useState(false);
  // Stays 0 until the video has loaded.
  const [duration, setDuration] = useState(0);
  const [time, setTime] = useState(0);
  /** Set while the knob is held. */
  const seeking = useRef<{ wasPlaying: boolean }>(undefined);

  // Without the first test, 0 >= 0 would count an unloaded video as ended.
  const hasEnded = duration > 0 && time >= duration;

  // Sets the time too, since progress events are ignored during a drag.
  const seek = (to: number) => {
    video.current?.seek(to);
    setTime(to);
  };
  // From the end, as at 100 of 100 seconds, it goes back to 0 first.
  const play = () => {
    if (hasEnded) seek(0);
    video.current?.play();
    setPlaying(true);
  };
  const pause = () => {
    video.current?.pause();
    setPlaying(false);
  };

  const times = `${getDurationTime(time)} / ${getDurationTime(duration)}`;

  return (
    <View style={style}>
      <VideoView
        {...props}
        ref={video}
        muted={isMuted}
        style={tailwind`h-full w-full bg-black`}
        onLoad={(event) => {
          onLoad?.();
          setDuration(event.duration);
        }}
        onProgress={(event) => {
          // A late event would pull the knob back to an older position.
          if (seeking.current) return;
          onProgress?.(event);
          setTime(event.currentTime);
        }}
        onPlayingChange={(next) => {
          if (!seeking.current) setPlaying(next);
        }}
        onEnd={() => {
          // Held at its end, the video stays there.
          if (seeking.current) return;
          // Now paused at 0, the video can be played again, and the bar stays in view.
          onEnd?.();
          pause();
          seek(0);
        }}
      />
      <Pressable
        role="button"
        aria-label={t("video.showControls")}
        onPress={controls.show}
        style={StyleSheet.absoluteFill}
      />
      {isPlaying && !controls.areVisible ? (
        <View style={tailwind`absolute inset-x-0 bottom-0 h-1 flex-row bg-white/50`}>
          <View style={[tailwind`bg-red`, { width: `${shareOf(time, duration) * 100}%` }]} />
        </View>
      ) : (
        <View style={tailwind`absolute inset-x-0 bottom-0 h-12 flex-row items-center bg-black`}>
          <GlyphButton
            glyph={isPlaying ? "pause" : "play-arrow"}
            label={t(isPlaying ? "video.pause" : "video.play")}
            size={32}
            onPress={() => {
              // Told of pauses as well as starts.
              onPlayPress?.();
              if (isPlaying) pause();
              else play();
              // Starts the countdown anew; should it run out while the video is paused, the bar
              // still stays.
              controls.show();
            }}
          />
          <SeekBar
            time={time}
            duration={duration}
            text={times}
            onGrab={() => {
              // Kept for the release, because the pause below makes isPlaying false.
              seeking.current = { wasPlaying: isPlaying };
              pause();
            }}
            onSeek={seek}
            onRelease={() => {
              // Dropped at the end, the knob leaves the video paused, as play would rewind it.
              // After a key step nothing was grabbed, so playing or paused goes on as it was.
              if (seeking.current?.wasPlaying && !hasEnded) play();
              seeking.current = undefined;
              controls.show();
            }}
          />
          {showDuration && (
            <Text className="text-white" style={styles.times} maxFontSizeMultiplier={1.3}>
              {times}
            </Text>
          )}
          {hasMuteButton && (
            <GlyphButton
              glyph={isMuted ? "volume-off" : "volume-up"}
              label={t(isMuted ? "video.unmute" : "video.mute")}
              size={24}
              onPress={() => {
                // The caller gets the new value.
                onMutePress?.(!isMuted);
                setMuted(!isMuted);
                controls.show();
              }}
            />
          )}
          <GlyphButton
            glyph="fullscreen"
            label={t("video.fullScreen")}
            size={32}
            onPress={() => video.current?.showFullscreen()}
          />
        </View>
      )}
    </View>
  );
}

/** Digits of one width keep the bar still. */
const styles = StyleSheet.create({ times: { fontVariant: ["tabular-nums"] } });
