/*
 * Shows a list whose choice is held in state: onValueChange stores the new value, which comes back
 * as selectedValue and is written below.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { useState } from "react";
import { Droplist } from "../Droplist/Droplist";
import { Text } from "../Text/Text";

const items = [
  { label: "Item 1", value: "item1" },
  { label: "Item 2", value: "item2" },
  { label: "Item 3", value: "item3" },
];

function Variants() {
  // Matches the first item, so that one starts out selected.
  const [value, setValue] = useState("item1");
  return (
    <Story>
      <UseCase text="Default">
        <Droplist items={items} selectedValue={value} onValueChange={setValue} />
        <Text className="mt-4">Selected value: {value}</Text>
      </UseCase>
    </Story>
  );
}

export default { group: "Droplist", stories: { Variants: () => <Variants /> } } satisfies StoryFile;
