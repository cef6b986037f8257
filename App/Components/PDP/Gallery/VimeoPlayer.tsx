import { tailwind } from "@lib/pure/tailwind";
import { WebView } from "@platform/WebView";
import { HeaderHeightContext } from "@react-navigation/elements";
import { use } from "react";
import { View } from "react-native";
import { getVideoId, videoAddress } from "./videoAddress";

/** A product's video, which waits for a tap. Its dark ground and its controls stay clear of what floats over the gallery. */
export function VimeoPlayer({ url }: { url: string }) {
  const paddingTop = use(HeaderHeightContext);
  return (
    <View style={[tailwind`flex-1 bg-white pb-20`, { paddingTop }]}>
      <WebView
        source={{ uri: `${videoAddress(getVideoId(url))}?api=1&autoplay=0` }}
        accessibilityLabel="Video"
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        scrollEnabled={false}
        style={tailwind`flex-1 bg-black`}
      />
    </View>
  );
}
