/*
 * Shows the dropdown field in several use cases, which spread the same props and add a flag for
 * the disabled and the error state.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { DropdownField } from "../DropdownField/DropdownField";

/**
 * A change here reaches all four.
 */
const field = { label: "Dropdown Label", description: "Text", required: true };

export default {
  group: "Dropdown",
  stories: {
    Variants: () => (
      <Story>
        <UseCase text="Default">
          <DropdownField {...field} />
        </UseCase>
        <UseCase text="Selected">
          <DropdownField {...field} />
        </UseCase>
        <UseCase text="Disabled">
          <DropdownField {...field} disabled />
        </UseCase>
        <UseCase text="Error">
          <DropdownField {...field} error />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
