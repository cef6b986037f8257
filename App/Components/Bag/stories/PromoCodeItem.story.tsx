/*
 * Shows a coupon with the status "applied"; no remove handler is given, so pressing remove does
 * nothing.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { PromoCodeItem } from "../PromoCodeItem";

const coupon = { code: "AB1234567", couponItemId: "AB1234567", statusCode: "applied", valid: true } as const;

export default {
  group: "Bag",
  stories: {
    "Promo Code Item": () => (
      <Story>
        <UseCase text="Default">
          <PromoCodeItem coupon={coupon} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
