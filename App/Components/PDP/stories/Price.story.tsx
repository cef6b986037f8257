/*
 * Shows the price in three forms: a plain amount, an amount with a lower discounted one, and a
 * range from 134 to 150.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { Price } from "../../Product/Price";

export default {
  group: "PDP",
  stories: {
    Price: () => (
      <Story>
        <UseCase text="Default">
          <Price amount={134} />
        </UseCase>
        <UseCase text="With Discount">
          <Price amount={134} discount={120} />
        </UseCase>
        <UseCase text="Price Range">
          <Price amount={134} maxAmount={150} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
