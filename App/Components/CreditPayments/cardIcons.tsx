import { type IconComponent, type IconProps, Icons } from "@themes/Icons";
import { Images } from "@themes/Images";
import { Image } from "react-native";

const tiers = new Map([
  ["VANTA", { small: Images.vanta_card, medium: Images.vanta_card_medium }],
  ["ORBEL", { small: Images.orbel_card, medium: Images.orbel_card_medium }],
  ["TELLARO", { small: Images.orbel_card, medium: Images.orbel_card_medium }],
]);
const baseTier = { small: Images.marvosa_card, medium: Images.marvosa_card_medium };

const brands = new Map<unknown, IconComponent>([
  ["AMEX", Icons.Amex],
  ["VISA", Icons.Visa],
  ["DISCOVER", Icons.Discover],
  ["MASTERCARD", Icons.Mastercard],
]);

const brandsByFirstDigit = new Map<unknown, IconComponent>([
  ["2", Icons.Mastercard],
  ["3", Icons.Amex],
  ["4", Icons.Visa],
  ["5", Icons.Mastercard],
  ["6", Icons.Discover],
]);

const checkoutBrands = new Map<unknown, IconComponent>([
  ["Visa", Icons.Visa],
  ["Master Card", Icons.Mastercard],
  ["Amex", Icons.Amex],
]);

export const smallBrand = { width: 32, height: 20 };

/** A store card in the colours of its tier. */
export function getCreditPaymentCardIconByType(
  cardDescription?: string | null,
  size: "small" | "medium" = "medium",
) {
  return <Image source={(tiers.get(cardDescription ?? "") ?? baseTier)[size]} />;
}

export function getCreditPaymentCardIconByNumber(firstDigit?: string, settings?: IconProps) {
  const Brand = brandsByFirstDigit.get(firstDigit) ?? Icons.Card;
  return <Brand {...settings} />;
}

export function getCreditPaymentCardIconByBrand(brand?: string | null, settings?: IconProps) {
  const Brand = brands.get(brand) ?? Icons.Card;
  return <Brand {...settings} />;
}

/** Nothing for a card of a brand that the checkout doesn't show. */
export function GetPictureFromPaymentMethod(
  paymentMethodId?: string,
  cardType?: string,
  settings?: IconProps,
) {
  if (paymentMethodId === "GIFT_CERTIFICATE") return <Icons.BenefitsGift {...settings} />;
  const Brand = paymentMethodId === "CREDIT_CARD" ? checkoutBrands.get(cardType) : Icons.PayPal;
  return Brand && <Brand {...settings} />;
}
