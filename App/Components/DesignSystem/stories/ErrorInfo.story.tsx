/*
 * Shows the error message by itself; its refresh does nothing here, as noop is the handler.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { ErrorInfo } from "../ErrorInfo/ErrorInfo";

export default {
  group: "Shop",
  stories: {
    ErrorInfo: () => (
      <Story>
        <UseCase text="Default">
          <ErrorInfo onRefresh={noop} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
