/*
 * Shows the personal info form in the story viewer for an empty user, so with no known details to
 * fill in; a submit does nothing.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { UpdatePersonalInfoForm } from "../PersonalInfo/UpdatePersonalInfoForm";

export default {
  group: "Account",
  stories: {
    UpdatePersonalInfoForm: () => (
      <Story>
        <UseCase text="Default">
          <UpdatePersonalInfoForm user={{}} onSubmit={noop} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
