import i18n from "@locales/i18n";
import { useMutation } from "@tanstack/react-query";
import { isAxiosError } from "axios";
import { AskerLeft } from "../clients/forAsker";
import { tellFailure } from "../clients/tellFailure";
import type { Basket, BasketCoupon } from "./Basket";
import { AddCouponToBasketErrors } from "./basketErrors";
import { knownBasket } from "./basketQuery";
import { changeBasket, makeSure, type SendToBasket } from "./changeBasket";
import { AlreadyRedeemedCouponStatusCodes, NotRecognisedCouponStatusCodes } from "./coupons";

/** `title` is the message for the shopper. */
export type CouponError = { title?: string; couponCode?: string };

export const useAddCouponToBasket = () =>
  useMutation<Basket | undefined, CouponError, { code?: string }>({
    async mutationFn({ code }) {
      if (!code) throw { title: i18n.t("bag.promo.noPromoCodeEntered") };
      try {
        return await changeBasket((send) => addCoupon(code, send));
      } catch (failure) {
        throw couponError(failure);
      }
    },
  });

export const useRemoveCouponFromBasket = () =>
  useMutation({
    mutationFn: ({ couponItemId }: { couponItemId: string }) =>
      changeBasket((send) => removeCoupon(couponItemId, send)),
    onError: tellFailure,
  });

const removeCoupon = (couponItemId: string, send: SendToBasket) =>
  makeSure(
    () => send("DELETE", ["coupons", couponItemId]),
    ({ couponItems }) => !couponItems?.some((coupon) => coupon.couponItemId === couponItemId),
  );

async function addCoupon(code: string, send: SendToBasket) {
  const typed = code.trim().toLowerCase();
  const couponIn = (basket?: Basket) =>
    basket?.couponItems?.find((item) => item.code.toLowerCase() === typed);
  const known = knownBasket();
  // After a second tap the code is there already: the platform would refuse it.
  const basket = couponIn(known)
    ? known
    : await makeSure(() => send("POST", ["coupons"], { code }), couponIn);
  const coupon = couponIn(basket);
  const refusal = coupon && refusalOf(coupon);
  if (!refusal) return basket;
  // The platform keeps a code that it refuses, and the bag could not be ordered with it.
  await removeCoupon(coupon.couponItemId, send);
  throw { title: i18n.t(refusal, { promoCodeName: coupon.code }), couponCode: coupon.code };
}

function refusalOf({ statusCode }: BasketCoupon) {
  if (NotRecognisedCouponStatusCodes.includes(statusCode)) return "bag.promo.unrecognizedPromoCodeError";
  if (AlreadyRedeemedCouponStatusCodes.includes(statusCode)) return "bag.promo.promoAlreadyRedeemed";
}

function couponError(failure: unknown): CouponError {
  // Whoever has left is told nothing: that failure has no title.
  if (!(failure instanceof Error) || failure instanceof AskerLeft) return failure as CouponError;
  const answer = isAxiosError<{ type?: string } & CouponError>(failure) ? failure.response : undefined;
  const body = answer?.data;
  // A server that fails says nothing about the code, and says it in English.
  if (!body || answer.status >= 500) return { title: i18n.t("bag.promo.systemError") };
  if (!body.type?.endsWith(AddCouponToBasketErrors.InvalidCouponCode)) return body;
  return { title: i18n.t("bag.promo.unrecognizedPromoCodeError") };
}
