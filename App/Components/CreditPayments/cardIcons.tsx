import { isShownInCheckout, markOfBrand, markOfDigit } from "@domain/paymentInstruments/cardBrands";
import { type IconProps, Icons } from "@themes/Icons";
import { Images } from "@themes/Images";
import { Image } from "react-native";

const tiers = new Map([
  ["VANTA", { small: Images.vanta_card, medium: Images.vanta_card_medium }],
  ["ORBEL", { small: Images.orbel_card, medium: Images.orbel_card_medium }],
  ["TELLARO", { small: Images.orbel_card, medium: Images.orbel_card_medium }],
]);
const baseTier = { small: Images.marvosa_card, medium: Images.marvosa_card_medium };

/** A browser learns a picture's own size only with the picture: what stands beside it would move. */
const sizes = { small: { width: 32, height: 21 }, medium: { width: 64, height: 42 } };

export const smallBrand = { width: 32, height: 20 };

/** A store card in the colours of its tier. */
export function getCreditPaymentCardIconByType(
  cardDescription?: string | null,
  size: keyof typeof sizes = "medium",
) {
  return <Image source={(tiers.get(cardDescription ?? "") ?? baseTier)[size]} style={sizes[size]} />;
}

export function getCreditPaymentCardIconByNumber(firstDigit?: string, settings?: IconProps) {
  const Brand = Icons[markOfDigit(firstDigit)];
  return <Brand {...settings} />;
}

export function getCreditPaymentCardIconByBrand(brand?: string | null, settings?: IconProps) {
  const Brand = Icons[markOfBrand(brand)];
  return <Brand {...settings} />;
}

/** Nothing for a card of a brand that the checkout doesn't show. */
export function GetPictureFromPaymentMethod(
  paymentMethodId?: string,
  cardType?: string,
  settings?: IconProps,
) {
  if (paymentMethodId === "GIFT_CERTIFICATE") return <Icons.BenefitsGift {...settings} />;
  if (paymentMethodId !== "CREDIT_CARD") return <Icons.PayPal {...settings} />;
  return isShownInCheckout(cardType) ? getCreditPaymentCardIconByBrand(cardType, settings) : undefined;
}
