import type { CardPictures } from "@domain/content/screenReaders";

type BenefitTier = { cardFranchise: string; sectionKey: string; name: string; icon: keyof CardPictures };

const vanta: BenefitTier = {
  cardFranchise: "VANTA",
  sectionKey: "card-benefit-vanta",
  name: "credit.benefits.cardVanta",
  icon: "vantaCardIcon",
};

/** The tiers whose benefits can be looked at, in the order in which they stand side by side. */
export const benefitTiers: BenefitTier[] = [
  vanta,
  {
    cardFranchise: "ORBEL",
    sectionKey: "card-benefit-orbel",
    name: "credit.benefits.cardPartnership",
    icon: "orbelCardIcon",
  },
  {
    cardFranchise: "MARVOSA",
    sectionKey: "card-benefit-marvosa",
    name: "credit.benefits.cardMarvosa",
    icon: "marvosaCardIcon",
  },
];

/** The section that a holder sees first. */
export const sectionKeyOf = (cardFranchise?: string) =>
  (benefitTiers.find((tier) => tier.cardFranchise === cardFranchise) ?? vanta).sectionKey;
