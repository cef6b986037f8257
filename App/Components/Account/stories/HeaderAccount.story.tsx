/*
 * Shows the account header in the story viewer for a customer who isn't a guest but has an empty
 * given name; its profile, login, register and logout callbacks do nothing.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { HeaderAccount } from "../HeaderAccount";

export default {
  group: "Account",
  stories: {
    HeaderAccount: () => (
      <Story>
        <UseCase text="Default">
          <HeaderAccount
            data={{ givenName: "" }}
            isGuest={false}
            onUpdateProfile={noop}
            onOpenLogin={noop}
            onOpenRegister={noop}
            onLogout={noop}
          />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
