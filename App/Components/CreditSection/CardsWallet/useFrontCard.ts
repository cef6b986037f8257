import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { useState } from "react";
import { sortCardsByStatus } from "./cardOrder";

type Front = { id?: string; count: number; isPressed?: boolean };

/** The card in front of the wallet: the heaviest, until another is pressed, and again when a card comes or goes. */
export function useFrontCard(cards: readonly MarvosaCard[]) {
  const [front, setFront] = useState<Front>({ count: 0 });
  const inFront = cards.find(({ id }) => id === front.id);
  const heaviest = sortCardsByStatus([...cards]).at(-1);
  // While no card is known, as after a payment, the choice stands.
  if (heaviest && (!inFront || front.count !== cards.length))
    setFront({ id: heaviest.id, count: cards.length });

  return {
    frontCard: inFront ?? heaviest,
    /** The same, once its holder has pressed it. */
    pressedCard: front.isPressed ? inFront : undefined,
    pressCard: (id: string) => setFront({ id, count: cards.length, isPressed: true }),
  };
}
