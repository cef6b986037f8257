import type { IconName } from "@themes/Icons";

type Brand = {
  /** What the shop calls it. */
  name: string;
  number: RegExp;
  /** What the bank calls it. Of the brands that it takes, the first digit alone tells which one it is. */
  word?: string;
  firstDigits?: string;
  icon?: IconName;
  isShownInCheckout?: boolean;
};

/** Every brand of payment cards. */
const brands: readonly Brand[] = [
  { name: "Visa", word: "VISA", icon: "Visa", number: /^4/, firstDigits: "4", isShownInCheckout: true },
  {
    name: "Master Card",
    word: "MASTERCARD",
    icon: "Mastercard",
    number: /^(5[1-5]\d{14}|2(22[1-9]\d{12}|2[3-9]\d{13}|[3-6]\d{14}|7[01]\d{13}|720\d{12}))$/,
    firstDigits: "25",
    isShownInCheckout: true,
  },
  { name: "Amex", word: "AMEX", icon: "Amex", number: /^3[47]/, firstDigits: "3", isShownInCheckout: true },
  {
    name: "Discover",
    word: "DISCOVER",
    icon: "Discover",
    number: /^(6011|622(12[6-9]|1[3-9]\d|[2-8]\d{2}|9[01]\d|92[0-5])|64[4-9]|65)/,
    firstDigits: "6",
  },
  { name: "Diners", number: /^36/ },
  { name: "Diners - Carte Blanche", number: /^30[0-5]/ },
  { name: "JCB", number: /^35(2[89]|[3-8]\d)/ },
];

/** The brand tells itself by the first digits; one brand only by the whole number. */
export const GetCardType = (number: string) => brands.find((brand) => brand.number.test(number))?.name ?? "";

const brandOfDigit = (digit?: string) =>
  digit ? brands.find(({ firstDigits }) => firstDigits?.includes(digit)) : undefined;

/** The bank's word for a debit card's brand. */
export const getBrandByNumber = (number = "") => brandOfDigit(number[0])?.word ?? "MASTERCARD";

/** The mark of a brand, by either of its names. */
export const markOfBrand = (brand?: string | null) =>
  brands.find(({ name, word }) => brand === name || (word && brand === word))?.icon ?? "Card";

export const markOfDigit = (digit?: string) => brandOfDigit(digit)?.icon ?? "Card";

export const isShownInCheckout = (brand?: string) =>
  brands.some((one) => one.isShownInCheckout && one.name === brand);
