/*
 * Registers a story that shows the order condition for one sample value, in the group of orders.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { OrderCondition } from "../OrderCondition";

export default {
  group: "Orders",
  stories: {
    OrderCondition: () => (
      <Story>
        <UseCase text="Default">
          <OrderCondition orderCondtion="Processing" />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
