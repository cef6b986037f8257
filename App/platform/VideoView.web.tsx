/*
 * Puts the browser's video element behind the app's own video props and handle. Playback is
 * started from code on mount, and the element's events are translated into the callbacks. The
 * handle works on the element through a ref and does nothing while there is none.
 */
import { type CSSProperties, useImperativeHandle, useLayoutEffect, useRef } from "react";
import { View } from "react-native";
import type { VideoViewComponent } from "./VideoView.types";

const fits: Record<string, CSSProperties["objectFit"]> = { cover: "cover", stretch: "fill" };

/** iPhones have only this one. */
type AppleVideo = HTMLVideoElement & { webkitEnterFullscreen?: () => void };

export const VideoView: VideoViewComponent = ({
  ref,
  uri,
  muted,
  resizeMode = "contain",
  onLoad,
  onProgress,
  onPlayingChange,
  onEnd,
  ...props
}) => {
  const video = useRef<AppleVideo>(null);

  // After a refusal it reports what the element really does; comparing with false makes an element
  // that is gone count as not playing.
  const play = () => {
    // Browsers refuse sound before the first touch, and say so only here.
    video.current?.play().catch(() => onPlayingChange?.(video.current?.paused === false));
  };
  const begin = useRef(play);
  // The ref is already filled when layout effects run, so this first start finds its element.
  useLayoutEffect(() => begin.current(), []);

  useImperativeHandle(ref, () => ({
    play,
    pause: () => video.current?.pause(),
    seek(time) {
      if (video.current) video.current.currentTime = time;
    },
    showFullscreen() {
      const element = video.current;
      // The standard call goes first; where neither exists, nothing happens.
      if (element?.requestFullscreen) element.requestFullscreen().catch(() => {});
      else element?.webkitEnterFullscreen?.();
    },
  }));

  return (
    <View {...props}>
      <video
        ref={video}
        src={uri}
        muted={muted}
        playsInline
        style={{ ...fill, objectFit: fits[resizeMode] ?? "contain" }}
        onLoadedMetadata={({ currentTarget }) => onLoad?.({ duration: currentTarget.duration })}
        onTimeUpdate={({ currentTarget }) => onProgress?.({ currentTime: currentTarget.currentTime })}
        onPlay={() => onPlayingChange?.(true)}
        onPause={() => onPlayingChange?.(false)}
        onEnded={() => onEnd?.()}
      />
    </View>
  );
};

const fill: CSSProperties = { width: "100%", height: "100%" };
