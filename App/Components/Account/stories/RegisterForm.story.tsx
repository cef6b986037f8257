/*
 * Shows the registration form in the story viewer; a submit goes to a noop, so no account is
 * created.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { RegisterForm } from "../SignIn/RegisterForm";

export default {
  group: "Account",
  stories: {
    RegisterForm: () => (
      <Story>
        <UseCase text="Default">
          <RegisterForm onSubmit={noop} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
