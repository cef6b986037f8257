/*
 * Shows the login form in the story viewer; what is submitted goes to a noop, so nobody gets
 * signed in.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { LoginForm } from "../SignIn/LoginForm";

export default {
  group: "Account",
  stories: {
    LoginForm: () => (
      <Story>
        <UseCase text="Default">
          <LoginForm onSubmit={noop} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
