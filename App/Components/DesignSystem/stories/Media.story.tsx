/*
 * Shows the picture and video components with media from the storefront address in settings, so
 * what appears depends on that host being reachable. The picture also serves as the video's
 * thumbnail.
 */
import { settings } from "@config/settings";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { FitImage } from "../FitImage/FitImage";
import VideoPlayer from "../VideoPlayer/VideoPlayer";

const PICTURE = `${settings.storefrontProduction}/pictures/product/handbag/base/1.png?w=960`;
const CLIP = `${settings.storefrontProduction}/video/sample/clip.mp4`;

export default {
  group: "Media",
  stories: {
    FitImage: () => (
      <Story>
        <UseCase text="Default" noPad>
          <FitImage source={{ uri: PICTURE }} alt="Bolsa de mano" />
        </UseCase>
        <UseCase text="Without a picture" usage="The no-photo picture stands in for one that can't be had.">
          <FitImage source={{ uri: "" }} width={160} alt="Sin foto" />
        </UseCase>
      </Story>
    ),
    // The first player has a thumbnail and leaves muted unset; the second does the reverse, so the
    // two differ in both props at once.
    VideoPlayer: () => (
      <Story>
        <UseCase text="Thumbnail" noPad>
          <VideoPlayer uri={CLIP} thumbnail={PICTURE} />
        </UseCase>
        <UseCase text="No thumbnail, no mute button" noPad>
          <VideoPlayer uri={CLIP} muted />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
