/*
 * Draws a checkbox for each of the shared selection samples. Their props are spread after the
 * label, so a sample may replace it.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { Checkbox } from "../Checkbox/Checkbox";
import { selectionSamples } from "./selectionSamples";

export default {
  group: "Checkbox",
  stories: {
    Variants: () => (
      <Story>
        {Object.entries(selectionSamples("Checked")).map(([text, props]) => (
          <UseCase key={text} text={text}>
            <Checkbox label="Lorem ipsum dolor sit amet" {...props} />
          </UseCase>
        ))}
      </Story>
    ),
  },
} satisfies StoryFile;
