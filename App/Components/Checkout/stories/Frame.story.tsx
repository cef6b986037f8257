/*
 * Shows the checkout's card and its row of steps in the states they can take. Both take their
 * state from properties, so most cases just pass them in. The row of steps needs an owner to react
 * to presses, and `Steps` plays that part.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { useState } from "react";
import { Button } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";
import { Section } from "../Section";
import { type CheckoutStep, TabCheckout } from "../TabCheckout";

/**
 * Holds the selected step, since `TabCheckout` only reports a press. The setter is passed
 * directly, so pressing "Payment" stores 2 and the row is drawn again with that step in pink.
 */
function Steps() {
  const [step, setStep] = useState<CheckoutStep>(1);
  return <TabCheckout step={step} onSelectTab={setStep} />;
}

/**
 * Shared by the plain and the disabled case, so the veil is the difference to look for. Its button
 * lets one check that a disabled card lets no press through.
 */
const content = (
  <>
    <Text fontWeight="medium">Delivery Address</Text>
    <Text className="my-2 text-sm">You haven't chosen one yet.</Text>
    <Button title="Add" onPress={noop} />
  </>
);

export default {
  group: "Checkout",
  stories: {
    Section: () => (
      <Story>
        <UseCase text="Default">
          <Section />
        </UseCase>
        <UseCase text="With content">
          <Section style={{ padding: 10 }}>{content}</Section>
        </UseCase>
        <UseCase text="Disabled">
          <Section disabled style={{ padding: 10 }}>
            {content}
          </Section>
        </UseCase>
      </Story>
    ),
    // The default case passes no step, so none is highlighted and presses change nothing.
    TabCheckout: () => (
      <Story>
        <UseCase text="Default">
          <TabCheckout onSelectTab={noop} />
        </UseCase>
        <UseCase text="With a step">
          <Steps />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
