/*
 * Shows the form for changing the password in the story viewer; a submit goes to a noop, so no
 * password is changed.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { ChangePasswordForm } from "../Password/ChangePasswordForm";

export default {
  group: "Account",
  stories: {
    ChangePasswordForm: () => (
      <Story>
        <UseCase text="Default">
          <ChangePasswordForm onSubmit={noop} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
