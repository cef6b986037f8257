import type { ReactElement } from "react";

/** What a story file exports by default: each story draws one page of the catalogue. */
export type StoryFile = { group: string; stories: Record<string, () => ReactElement> };
