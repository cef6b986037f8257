/*
 * Shows EmptyAddress in a single use case, put together from Story and UseCase; a press ends in
 * noop.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { EmptyAddress } from "../EmptyAddress";

export default {
  group: "Address",
  stories: {
    EmptyAddress: () => (
      <Story>
        <UseCase text="Default">
          <EmptyAddress onPress={noop} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
