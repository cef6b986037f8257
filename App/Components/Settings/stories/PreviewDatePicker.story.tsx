/*
 * Shows the bar at a fixed moment, given in seconds. Both callbacks do nothing, so confirming
 * another date leaves the label as it was.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { PreviewDatePicker } from "../PreviewDatePicker/PreviewDatePicker";

export default {
  group: "Settings",
  stories: {
    PreviewDatePicker: () => (
      <Story>
        <UseCase text="Default">
          <PreviewDatePicker selectedDate={1651384320} onSelectDate={noop} onClose={noop} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
