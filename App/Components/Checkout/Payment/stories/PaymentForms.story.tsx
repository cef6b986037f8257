/*
 * Registers the payment forms and their sheets as stories of the Checkout group. The forms are
 * rendered as they are, while the sheets go through SheetOpener, except for the PayPal
 * authorization, which has a small component here to open and close it.
 */
import { settings } from "@config/settings";
import { defaultStory, SheetOpener, type StoryFile } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { useRef } from "react";
import { Button } from "react-native";
import type { PageSheetHandle } from "../../../DesignSystem/PageSheet/PageSheet";
import { AuthorizePaypalSheet } from "../AuthorizePaypalSheet";
import { DebitCreditCardForm } from "../DebitCreditCardForm";
import { DebitCreditCardSheet } from "../DebitCreditCardSheet";
import { GiftCardForm } from "../GiftCardForm";
import { GiftCardSheet } from "../GiftCardSheet";
import { PaypalForm } from "../PaypalForm";
import { PaypalSheet } from "../PaypalSheet";
import { SecurityCodeForm } from "../SecurityCodeForm";
import { SecurityCodeSheet } from "../SecurityCodeSheet";

/**
 * A component of its own because it needs a ref: the button opens the sheet through it, and
 * onCloseSheet closes the sheet through the same handle. The optional calls do nothing while no
 * sheet is attached.
 */
function Authorization() {
  const sheet = useRef<PageSheetHandle>(null);
  return (
    <>
      <Button title="open" onPress={() => sheet.current?.open()} />
      <AuthorizePaypalSheet
        ref={sheet}
        authorizePaypalUrl={`${settings.storefrontProduction}/paypal/approve`}
        email="ana@marvosa.test"
        onCloseSheet={() => sheet.current?.close()}
      />
    </>
  );
}

/**
 * Using satisfies checks the object against StoryFile but keeps its own narrower type. PaypalForm
 * and PaypalSheet require an onSubmit, so they get a noop; the security code sheet can do without.
 */
export default {
  group: "Checkout",
  stories: {
    DebitCreditCardForm: defaultStory(<DebitCreditCardForm onSubmit={noop} />),
    DebitCreditCardSheet: defaultStory(<SheetOpener of={DebitCreditCardSheet} />),
    GiftCardForm: defaultStory(<GiftCardForm />),
    GiftCardSheet: defaultStory(<SheetOpener of={GiftCardSheet} />),
    PaypalForm: defaultStory(<PaypalForm onSubmit={noop} />),
    PaypalSheet: defaultStory(<SheetOpener of={PaypalSheet} onSubmit={noop} />),
    SecurityCodeForm: defaultStory(<SecurityCodeForm onSubmit={noop} />),
    SecurityCodeSheet: defaultStory(<SheetOpener of={SecurityCodeSheet} />),
    AuthorizePaypalSheet: defaultStory(<Authorization />),
  },
} satisfies StoryFile;
