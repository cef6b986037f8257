/*
 * Shows the map stories of Account a second time, under the group "Address".
 */
import type { StoryFile } from "@developer/storyKit";
import account from "../../Account/stories/Map.story";

/**
 * The group must follow the spread, or the one from Account would win.
 */
export default { ...account, group: "Address" } satisfies StoryFile;
