import type { MarvosaCard } from "@domain/credit/MarvosaCard";

export type CardFaceProps = {
  cardData: MarvosaCard;
  /** Told the card's id when its top band is pressed. */
  onChangeSelectedCard?: (id: string) => void;
  showShadow?: boolean;
  /** Another card lies over all but the top band. */
  isCovered?: boolean;
  isSecondary?: boolean;
  ownerName?: string;
};

export type CardHeaderProps = {
  cardData: MarvosaCard;
  onPress?: (id: string) => void;
  isCovered?: boolean;
  isSecondary?: boolean;
};
