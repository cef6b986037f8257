/*
 * Shows the media carousel with a single picture, inside an unpadded case of fixed height.
 */
import { settings } from "@config/settings";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { MediaCarousel } from "../Gallery/MediaCarousel";

/**
 * The host comes from the settings, so the picture needs a connection.
 */
const PICTURE = `${settings.storefrontProduction}/pictures/product/running-shoe/base/1.png?w=1080`;

export default {
  group: "PDP",
  stories: {
    Carousel: () => (
      <Story>
        <UseCase text="Default" noPad style={{ height: 530 }}>
          <MediaCarousel images={[PICTURE]} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
