/*
 * Shows the summary without and with a discount. The second sample adds up: 22400 less 2240 is
 * 20160.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { OrderSummary } from "../OrderSummary";

export default {
  group: "Bag",
  stories: {
    OrderSummary: () => (
      <Story>
        <UseCase text="Default">
          <OrderSummary subTotal={22400} estimatedTotal={22400} />
        </UseCase>
        <UseCase text="With Discount">
          <OrderSummary subTotal={22400} discount={2240} estimatedTotal={20160} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
