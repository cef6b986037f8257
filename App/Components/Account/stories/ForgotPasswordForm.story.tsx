/*
 * Shows the forgotten password form in the story viewer in its idle state, with loading false and
 * a submit that does nothing.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { ForgotPasswordForm } from "../Password/ForgotPasswordForm";

export default {
  group: "Account",
  stories: {
    ForgotPasswordForm: () => (
      <Story>
        <UseCase text="Default">
          <ForgotPasswordForm loading={false} onSubmit={noop} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
