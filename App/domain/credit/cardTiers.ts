import type { IconName } from "@themes/Icons";

/** The words that name a card's tier. */
export const CreditCardVariants = ["STANDARD", "MARVOSA", "ORBEL", "VANTA", "TELLARO"] as const;
export type CreditCardVariant = (typeof CreditCardVariants)[number];

export const MarvosaCardVariantIcon: Record<CreditCardVariant, IconName> = {
  STANDARD: "CreditCardMarvosa",
  MARVOSA: "CreditCardMarvosa",
  ORBEL: "CreditCardMarvosaOrbel",
  VANTA: "CreditCardMarvosaVanta",
  TELLARO: "CreditCardMarvosa",
};

/** Other tiers look like the first one. */
export const tierIconOf = (tier: string | null): IconName =>
  MarvosaCardVariantIcon[tier as CreditCardVariant] ?? MarvosaCardVariantIcon.STANDARD;
