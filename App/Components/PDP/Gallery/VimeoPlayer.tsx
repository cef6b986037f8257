import { WebView } from "@platform/WebView";
import { StyleSheet } from "react-native";
import { getVideoId, videoAddress } from "./videoAddress";

/** A product's video, which waits for a tap. */
export const VimeoPlayer = ({ url }: { url: string }) => (
  <WebView
    source={{ uri: `${videoAddress(getVideoId(url))}?api=1&autoplay=0` }}
    allowsFullscreenVideo
    allowsInlineMediaPlayback
    scrollEnabled={false}
    style={styles.ground}
  />
);

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: "black" } });
