/*
 * Shows the older welcome pieces and the two whole screens for visitors who aren't signed in. The
 * pieces stand on a dark background given to the use case, while the screens get a box of fixed
 * height instead.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { tailwind } from "@lib/pure/tailwind";
import type { ReactElement } from "react";
import { View } from "react-native";
import { UnauthenticatedAccount } from "../Older/UnauthenticatedAccount";
import { UnauthorizedAccount } from "../Older/UnauthorizedAccount";
import { WelcomeFooter } from "../Older/WelcomeFooter";
import { WelcomeForm } from "../Older/WelcomeForm";
import { WelcomeHeader } from "../Older/WelcomeHeader";

/**
 * Spread into both the form's stories and the UnauthorizedAccount screen, which take the same two
 * callbacks.
 */
const form = { onLogin: noop, onForgotPassword: noop };
const error = "The email or the password is wrong,";

/** White texts stand on the ground of their screens. */
const onDark = { noBackground: true, style: tailwind`bg-dark3` };

/**
 * Returns a function, since a story here is something to call and not an element. The fixed height
 * gives the content a bounded space to lay itself out in, 720 or 600 below, in place of a device
 * screen.
 */
const screen = (height: number, content: ReactElement) => () => (
  <Story>
    <UseCase text="Default" noPad>
      <View style={{ height }}>{content}</View>
    </UseCase>
  </Story>
);

export default {
  group: "Account",
  stories: {
    WelcomeHeader: () => (
      <Story>
        <UseCase text="Default" {...onDark}>
          <WelcomeHeader />
        </UseCase>
      </Story>
    ),
    // The two cases differ in the error text alone, so they can be compared for what the error
    // adds to the layout.
    WelcomeForm: () => (
      <Story>
        <UseCase text="Default" {...onDark}>
          <WelcomeForm {...form} />
        </UseCase>
        <UseCase text="With an error" {...onDark}>
          <WelcomeForm {...form} error={error} />
        </UseCase>
      </Story>
    ),
    WelcomeFooter: () => (
      <Story>
        <UseCase text="Default" {...onDark}>
          <WelcomeFooter onRegister={noop} />
        </UseCase>
      </Story>
    ),
    UnauthenticatedAccount: screen(
      720,
      <UnauthenticatedAccount onLogin={noop} onGuestLogin={noop} onRegister={noop} />,
    ),
    UnauthorizedAccount: screen(600, <UnauthorizedAccount {...form} onRegister={noop} />),
  },
} satisfies StoryFile;
