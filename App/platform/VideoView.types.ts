import type { JSX, Ref } from "react";
import type { StyleProp, ViewProps, ViewStyle } from "react-native";

export type VideoHandle = {
  play(): void;
  pause(): void;
  /** In seconds from the start. */
  seek(time: number): void;
  /** The system's own full-screen player, from where the video stands. */
  showFullscreen(): void;
};

export type VideoViewProps = Omit<ViewProps, "children" | "style"> & {
  ref?: Ref<VideoHandle>;
  uri: string;
  muted?: boolean;
  /** "contain", "cover" or "stretch". */
  resizeMode?: string;
  style?: StyleProp<ViewStyle>;
  /** Times are in seconds. */
  onLoad?: (event: { duration: number }) => void;
  onProgress?: (event: { currentTime: number }) => void;
  /** Others than the caller stop a video too: a call, headphones pulled out, the full-screen player. */
  onPlayingChange?: (isPlaying: boolean) => void;
  onEnd?: () => void;
};

/** A video without controls. It plays as soon as it is there. */
export type VideoViewComponent = (props: VideoViewProps) => JSX.Element;
