/*
 * Shows the toggle with its label on either side, and disabled. The position comes from isEnabled,
 * so onSwitch has to flip the state for a toggle to move.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { useState } from "react";
import { Toggle } from "../Toggle/Toggle";

function Variants() {
  // Each movable toggle has its own state, so one doesn't move the other.
  const [right, setRight] = useState(true);
  const [left, setLeft] = useState(true);
  const toggleLabelRight = () => setRight(!right);
  const toggleLabelLeft = () => setLeft(!left);
  return (
    <Story>
      <UseCase text="Default" containerClassName="gap-4">
        <Toggle labelRight="Label" isEnabled={right} onSwitch={toggleLabelRight} />
        <Toggle labelLeft="Label" isEnabled={left} onSwitch={toggleLabelLeft} />
      </UseCase>
      <UseCase text="Disabled">
        <Toggle labelRight="Label" isEnabled disabled onSwitch={noop} />
      </UseCase>
    </Story>
  );
}

export default { group: "Toggle", stories: { Variants } } satisfies StoryFile;
