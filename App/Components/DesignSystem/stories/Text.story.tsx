/*
 * Shows the text component without a font weight, with each of four named weights, and with
 * classes of its own.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { Text } from "../Text/Text";

export default {
  group: "Text",
  stories: {
    // The sample without a weight is there to compare the others with. Words on a line of their
    // own are drawn without the indentation around them, as JSX trims it. The last sample sets
    // color and size by class but the weight by prop.
    Styles: () => (
      <Story>
        <UseCase
          text="Font Weight"
          usage="Pass fontWeight prop to the component. Possible values are regular, medium, semibold, and thin"
        >
          <Text>No Font Weight</Text>
          <Text fontWeight="regular" className="mt-2">
            Regular
          </Text>
          <Text fontWeight="medium" className="mt-2">
            Medium
          </Text>
          <Text fontWeight="semibold" className="mt-2">
            Semibold
          </Text>
          <Text fontWeight="thin" className="mt-2">
            Thin
          </Text>
        </UseCase>
        <UseCase
          text="Custom className"
          usage="Pass className prop to the component: a text, or a style made with tailwind.style"
        >
          <Text fontWeight="thin" className="text-error text-lg">
            Error message
          </Text>
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
