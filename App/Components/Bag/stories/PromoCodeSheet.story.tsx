/*
 * Shows the promo code sheet together with the callout that opens it.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { useRef } from "react";
import { AddPromotionCodeCallout } from "../AddPromotionCodeCallout";
import { PromoCodeSheet, type PromoCodeSheetHandle } from "../PromoCodeSheet";

/**
 * The callout reaches the sheet through the ref. No coupons are passed, so the sheet opens with
 * the input field.
 */
function Opening() {
  const sheet = useRef<PromoCodeSheetHandle>(null);
  return (
    <>
      <AddPromotionCodeCallout
        containerClassName="mx-4 mb-8"
        onAddPromotionCodePress={() => sheet.current?.open()}
      />
      <PromoCodeSheet ref={sheet} />
    </>
  );
}

export default {
  group: "Bag",
  stories: {
    "Promo Code Sheet": () => (
      <Story>
        <UseCase text="Default">
          <Opening />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
