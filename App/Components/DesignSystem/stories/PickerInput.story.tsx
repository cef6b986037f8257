/*
 * Shows a picker of months whose choice is held in state and printed below it.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { useState } from "react";
import { PickerInput } from "../PickerInput/PickerInput";
import { Text } from "../Text/Text";

const months = Array.from({ length: 12 }, (_, index) => {
  // Index 0 gives "01" and index 11 gives "12"; padding keeps the texts two digits wide.
  const month = String(index + 1).padStart(2, "0");
  return { label: month, value: month };
});

function Variants() {
  // Undefined until a month is picked, which the text below shows as "null".
  const [value, setValue] = useState<string>();
  return (
    <Story>
      <UseCase text="Default">
        <PickerInput title="Month" data={months} value={value} onValueChange={setValue} />
        <Text className="mt-4">Selected value: {value || "null"}</Text>
      </UseCase>
    </Story>
  );
}

export default { group: "PickerInput", stories: { Variants: () => <Variants /> } } satisfies StoryFile;
