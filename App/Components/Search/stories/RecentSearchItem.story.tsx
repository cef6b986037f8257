/*
 * Shows one chip with only a title, so neither the cross nor the line under a selected title
 * appears.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { RecentSearchItem } from "../RecentSearchItem";

export default {
  group: "Search",
  stories: {
    RecentSearchItem: () => (
      <Story>
        <UseCase text="Default">
          <RecentSearchItem title="Recent search item title" />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
