/*
 * Shows the older search bar and toggle in the story viewer, the toggle both without props and
 * driven by an owner.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { useState } from "react";
import { SearchBar } from "../Older/SearchBar";
import { Toggle } from "../Older/Toggle";

/**
 * The owner keeps the state and hands it back as isOn: it starts true, and the first change makes
 * it false.
 */
function Switching() {
  const [isOn, setOn] = useState(true);
  return <Toggle isOn={isOn} onChange={() => setOn(!isOn)} testID="switching" />;
}

export default {
  group: "Account",
  stories: {
    SearchBar: () => (
      <Story>
        <UseCase text="Default" noPad>
          <SearchBar onSearch={noop} />
        </UseCase>
      </Story>
    ),
    Toggle: () => (
      <Story>
        <UseCase text="Default">
          <Toggle />
        </UseCase>
        <UseCase text="Switched by its owner">
          <Switching />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
