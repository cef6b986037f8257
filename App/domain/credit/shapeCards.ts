/*
 * Shapes the server's answer into the card lists that screens read. Repeated ids are dropped
 * first, then the remaining cards get their written number and expiry, and the other lists are
 * drawn from that one array, sharing its objects. A null answer gives empty lists.
 */
import type { GetMarvosaCardsQuery } from "../graphql/operations.generated";
import { getCardLastFourDigits } from "./cardHelpers";
import type { MarvosaCard } from "./MarvosaCard";
import { writeDay } from "./writeDay";

export type CreditCards = {
  /** Every card once, in the server's order. */
  cardsList: MarvosaCard[];
  /** The holder's own cards. */
  linkedCards: MarvosaCard[];
  secondaryCardsByParentId: Partial<Record<string, MarvosaCard[]>>;
  isNoCards: boolean;
};

type Answer = GetMarvosaCardsQuery | null | undefined;
type SentCard = Omit<MarvosaCard, "expirationDateFormat">;

export function shapeCards(answer: Answer): CreditCards {
  const sent = answer?.getMarvosaCards?.cards ?? [];
  // Of two cards with one id the earlier wins, as `findIndex` stops at the first match.
  const isFirst = ({ id }: SentCard, index: number) => sent.findIndex((card) => card.id === id) === index;
  const cardsList = sent.filter(isFirst).map(shapeCard); // a reissued card comes twice
  const secondaryCardsByParentId: CreditCards["secondaryCardsByParentId"] = {};
  for (const card of cardsList) {
    // The parent itself needn't be in the answer for its group to exist.
    if (!card.parentId) continue;
    secondaryCardsByParentId[card.parentId] = [...(secondaryCardsByParentId[card.parentId] ?? []), card];
  }
  return {
    cardsList,
    linkedCards: cardsList.filter(({ parentId }) => !parentId),
    secondaryCardsByParentId,
    isNoCards: cardsList.length === 0,
  };
}

function shapeCard(card: SentCard): MarvosaCard {
  // Sixteen digits in a row are split into fours; a shorter number such as "604831" doesn't match
  // and stays whole.
  const number = card.cardNumber ?? "";
  return {
    ...card,
    cardNumber: number.replace(/(\d{4})(\d{4})(\d{4})(\d{4})/, "$1 $2 $3 $4"),
    maskedCardNumber: getCardLastFourDigits(card),
    expirationDateFormat: writeDay(card.expirationDate, "MM/yy"),
  };
}
