/*
 * Plays a video from its address through the shared player, with a thumbnail.
 */
import { View } from "react-native";
import VideoPlayer from "../../DesignSystem/VideoPlayer/VideoPlayer";

type HeroVideoProps = { uri: string; thumbnail: string };

export const HeroVideo = ({ uri, thumbnail }: HeroVideoProps) => (
  <View>
    <VideoPlayer uri={uri} thumbnail={thumbnail} />
  </View>
);
