/*
 * Shows the recommendation row with a fixed product id and no type, which makes it the personal
 * kind.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import RecommendationsCarousel from "../RecommendationsCarousel";

export default {
  group: "RecommendationsCarousel",
  stories: {
    Products: () => (
      <Story>
        <UseCase text="Default" noPad>
          <RecommendationsCarousel productID="42917164" />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
