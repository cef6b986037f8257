/*
 * Shows the hero video in the story viewer; the clip and its thumbnail are loaded from the
 * production storefront of the settings, so it needs a connection.
 */
import { settings } from "@config/settings";
import { defaultStory, type StoryFile } from "@developer/storyKit";
import { HeroVideo } from "../Older/HeroVideo";

const { storefrontProduction } = settings;

export default {
  group: "Content Modules",
  stories: {
    HeroVideo: defaultStory(
      <HeroVideo
        uri={`${storefrontProduction}/video/sample/clip.mp4`}
        thumbnail={`${storefrontProduction}/pictures/product/handbag/base/1.png?w=960`}
      />,
    ),
  },
} satisfies StoryFile;
