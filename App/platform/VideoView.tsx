/*
 * Puts expo-video's player and view behind the app's own video props and handle. The player
 * belongs to `uri` and plays as soon as it is set up. Effects and listeners carry settings in and
 * events out, while the handle's methods act on that same player. Native controls show only in
 * full screen.
 */
import { useEventListener } from "expo";
import {
  VideoView as ExpoVideoView,
  useVideoPlayer,
  type VideoContentFit,
  type VideoPlayer,
} from "expo-video";
import { useEffect, useImperativeHandle, useRef, useState } from "react";
import type { VideoViewComponent } from "./VideoView.types";

/**
 * Modes that aren't listed, "contain" among them, fall back to "contain".
 */
const fits: Record<string, VideoContentFit> = { cover: "cover", stretch: "fill" };

function begin(player: VideoPlayer) {
  // Without an interval the player sends no `timeUpdate`; 0.25 seconds gives `onProgress` about
  // four calls a second.
  player.timeUpdateEventInterval = 0.25;
  player.play();
}

const setMuted = (player: VideoPlayer, muted: boolean) => {
  player.muted = muted;
};
const setTime = (player: VideoPlayer, time: number) => {
  player.currentTime = time;
};

export const VideoView: VideoViewComponent = ({
  ref,
  uri,
  muted = false,
  resizeMode = "contain",
  onLoad,
  onProgress,
  onPlayingChange,
  onEnd,
  ...props
}) => {
  const view = useRef<ExpoVideoView>(null);
  const player = useVideoPlayer(uri, begin);
  const [isFullscreen, setFullscreen] = useState(false);

  // A new `uri` brings a new player, which has to be told again.
  useEffect(() => setMuted(player, muted), [player, muted]);

  useEventListener(player, "sourceLoad", ({ duration }) => onLoad?.({ duration }));
  useEventListener(player, "timeUpdate", ({ currentTime }) => onProgress?.({ currentTime }));
  useEventListener(player, "playToEnd", () => onEnd?.());
  useEventListener(player, "playingChange", ({ isPlaying }) => {
    // A video that waits for data stands still too, and goes on by itself.
    if (isPlaying || player.status !== "loading") onPlayingChange?.(isPlaying);
  });

  useImperativeHandle(ref, () => ({
    play: () => player.play(),
    pause: () => player.pause(),
    seek: (time) => setTime(player, time),
    // Does nothing before the view is there, and drops a refusal.
    showFullscreen: () => void view.current?.enterFullscreen().catch(() => {}),
  }));

  return (
    <ExpoVideoView
      {...props}
      ref={view}
      player={player}
      contentFit={fits[resizeMode] ?? "contain"}
      nativeControls={isFullscreen}
      onFullscreenEnter={() => setFullscreen(true)}
      onFullscreenExit={() => setFullscreen(false)}
    />
  );
};
