/// <reference types="expo/types/metro-require" />
import type { StoryFile } from "@developer/storyKit";
import type { ComponentType } from "react";

export type StoryEntry = { id: string; group: string; name: string; Page: ComponentType };

// The bundler looks for the files: a new one is in the catalogue as soon as it exists.
const files = require.context("../..", true, /\.story\.tsx$/);

const byGroup = (a: StoryEntry, b: StoryEntry) => a.group.localeCompare(b.group);

/** Every story of the app; those of one group stand together. */
export const stories = files
  .keys()
  .flatMap((path) => {
    const { group, stories } = files<{ default: StoryFile }>(path).default;
    return Object.entries(stories).map(([name, Page]) => ({ id: `${group}/${name}`, group, name, Page }));
  })
  .sort(byGroup);
