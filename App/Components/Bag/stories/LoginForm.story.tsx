/*
 * Shows the login form in the story viewer; submitting and asking for a forgotten password do
 * nothing here.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { LoginForm } from "../LoginForm/LoginForm";

export default {
  group: "Bag",
  stories: {
    LoginForm: () => (
      <Story>
        <UseCase text="Default">
          <LoginForm onForgotPassword={noop} onSubmit={noop} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
