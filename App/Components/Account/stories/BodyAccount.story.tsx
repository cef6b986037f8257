/*
 * Shows the body of the account screen as a signed-in customer gets it, in the story viewer.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { BodyAccount } from "../BodyAccount";

export default {
  group: "Account",
  stories: {
    // isGuest is false, so the guest's view isn't covered here. The callbacks are noops: pressing
    // a row or switching the biometric login reports to nobody, and no navigation or session is
    // needed to render it.
    BodyAccount: () => (
      <Story>
        <UseCase text="Default">
          <BodyAccount
            isGuest={false}
            onPressOrderHistory={noop}
            onPressFavorites={noop}
            onPressProfileDetail={noop}
            onPressChangePassword={noop}
            onPressAddressBook={noop}
            onPressPaymentMethods={noop}
            onPressStoreLocator={noop}
            onPressSubscriptionPreference={noop}
            onPressDeleteAccount={noop}
            onPressMarvosaCard={noop}
            onPressDownloadContract={noop}
            onPressCreditTC={noop}
            goToHelpAsFAQ={noop}
            onPressCommerceTC={noop}
            onPressPrivacyPolicy={noop}
            onToggleLoginWithBiometrics={noop}
          />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
