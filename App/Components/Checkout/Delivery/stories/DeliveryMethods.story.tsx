/*
 * Stories for choosing a delivery: a single method, the section on the checkout page and the sheet
 * with the list. The plain samples and the `known` ones feed them, and `Choice` adds the state
 * that makes the section respond to a press.
 */
import { defaultStory, SheetOpener, Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { useState } from "react";
import { DeliveryMethod } from "../DeliveryMethod";
import { DeliveryMethodSection } from "../DeliveryMethodSection";
import { DeliveryMethodsSheet } from "../DeliveryMethodsSheet";

const standard = { id: "1", name: "Standard", price: 10 };
const fast = { id: "2", name: "Fast", price: 20 };
/**
 * These ids are the keys in `deliveryEstimate`, so a type and a date can be found for each. The
 * ids "1" and "2" above have neither.
 */
const known = [
  { id: "001", name: "Ground", description: "Order received within 7 business days", price: 0 },
  { id: "002", name: "2-Day", description: "Order received in 2 business days", price: 129 },
  { id: "003", name: "Overnight", description: "Order received the next business day", price: 249.5 },
];

/**
 * Plays the owner's part: the chosen id comes in through `onSelectMethod` and goes back as the
 * whole method. Until the first press no id matches, so `selectedMethod` is undefined.
 */
function Choice() {
  const [chosen, setChosen] = useState("");
  return (
    <DeliveryMethodSection
      onOpen={noop}
      methods={known}
      onSelectMethod={setChosen}
      selectedMethod={known.find(({ id }) => id === chosen)}
    />
  );
}

export default {
  group: "Checkout",
  stories: {
    // The second case spreads the "002" entry and names the same id after it, so the id is set
    // apart from the lookup by index.
    DeliveryMethod: () => (
      <Story>
        <UseCase text="Default">
          <DeliveryMethod id="1" onPress={noop} />
        </UseCase>
        <UseCase text="With a date">
          <DeliveryMethod {...known[1]} id="002" onPress={noop} />
        </UseCase>
      </Story>
    ),
    DeliveryMethodSection: () => (
      <Story>
        <UseCase text="Default">
          <DeliveryMethodSection onOpen={noop} methods={[standard, fast]} selectedMethod={fast} />
        </UseCase>
        <UseCase text="To choose from">
          <Choice />
        </UseCase>
        <UseCase text="Disabled">
          <DeliveryMethodSection disabled onOpen={noop} />
        </UseCase>
      </Story>
    ),
    DeliveryMethodsSheet: defaultStory(<SheetOpener of={DeliveryMethodsSheet} methods={[standard, fast]} />),
  },
} satisfies StoryFile;
