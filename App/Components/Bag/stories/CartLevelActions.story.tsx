/*
 * Shows the bag's action area twice with the same total, once as usual and once with checkout
 * disabled, so the two can be compared.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { CartLevelActions } from "../CartLevelActions";

export default {
  group: "Bag",
  stories: {
    CartLevelActions: () => (
      <Story>
        <UseCase text="Default">
          <CartLevelActions estimatedTotal={22400} />
        </UseCase>
        <UseCase text="Disabled Checkout">
          <CartLevelActions estimatedTotal={22400} isCheckoutDisable />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
