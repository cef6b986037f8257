/*
 * Shows the row of recently viewed products twice, with its own title and with a custom one. Both
 * list the same products, so the second has its own test id.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import RecentlyViewedProducts from "../RecentlyViewedProducts";

export default {
  group: "RecentlyViewed",
  stories: {
    Products: () => (
      <Story>
        <UseCase text="Default" noPad>
          <RecentlyViewedProducts />
        </UseCase>
        <UseCase text="Custom Title" noPad>
          <RecentlyViewedProducts title="Custom title" titleClassName="text-2xl" testID="second" />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
