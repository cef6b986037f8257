/*
 * Shows the older account forms in the story viewer, each in a single idle state with callbacks
 * that do nothing.
 */
import { defaultStory, type StoryFile } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { ChangePassForm } from "../Older/ChangePassForm";
import { ForgotPassForm } from "../Older/ForgotPassForm";
import { ResetPasswordForm } from "../Older/ResetPasswordForm";
import { UpdateInfoPersonForm } from "../Older/UpdateInfoPersonForm";

/**
 * A made-up guest for the personal info form; as const keeps auth_type the literal "guest" instead
 * of widening it to string.
 */
const guest = { auth_type: "guest", customer_id: "abGuest0001" } as const;

export default {
  group: "Account",
  stories: {
    ChangePassForm: defaultStory(<ChangePassForm onResetPassword={noop} onSubmit={noop} />),
    ForgotPassForm: defaultStory(<ForgotPassForm loading={false} onSubmit={noop} />),
    ResetPasswordForm: defaultStory(<ResetPasswordForm />),
    UpdateInfoPersonForm: defaultStory(
      <UpdateInfoPersonForm user={guest} uploading={false} onSubmit={noop} />,
    ),
  },
} satisfies StoryFile;
