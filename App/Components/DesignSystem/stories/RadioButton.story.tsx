/*
 * Draws one radio button for each shared selection state, with the entry's name as caption and key
 * and its value as props.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { RadioButton } from "../RadioButton/RadioButton";
import { selectionSamples } from "./selectionSamples";

export default {
  group: "RadioButton",
  stories: {
    // The sample's props are spread last, so they would win over the label and handler.
    Variants: () => (
      <Story>
        {Object.entries(selectionSamples("Selected")).map(([text, props]) => (
          <UseCase key={text} text={text}>
            <RadioButton label="Lorem ipsum dolor sit amet" onValueChange={noop} {...props} />
          </UseCase>
        ))}
      </Story>
    ),
  },
} satisfies StoryFile;
