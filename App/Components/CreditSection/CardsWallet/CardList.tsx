import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { useLayoutEffect } from "react";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { CARD_HEADER_HEIGHT, CardView } from "./CardView";
import { listToObject, updateOrderWithSelectedCard } from "./cardOrder";

/** The rest of the card in front, below its own strip. */
const FRONT_CARD_REST = 170;

type CardListProps = {
  /** From the back to the front. */
  cardsList: readonly MarvosaCard[];
  selectedCardId?: string;
  onChangeSelectedCard: (id: string) => void;
};

/** The cards as they lie in a wallet. A press on the strip of one brings it to the front. */
export function CardList({ cardsList, selectedCardId, onChangeSelectedCard }: CardListProps) {
  const cards = cardsList.filter(({ id }) => id);
  const positions = useSharedValue(
    selectedCardId ? updateOrderWithSelectedCard(cards, {}, selectedCardId) : listToObject(cards),
  );

  // The same cards keep their places, whatever has become of them.
  useLayoutEffect(() => {
    const current = positions.get();
    if (Object.keys(current).length !== cards.length) positions.set(listToObject(cards));
    // One took the place of another: the card whose details are shown must be the one in front.
    else if (selectedCardId && cards.some(({ id }) => !(id in current)))
      positions.set(updateOrderWithSelectedCard(cards, current, selectedCardId));
  });

  const height = CARD_HEADER_HEIGHT * cards.length + FRONT_CARD_REST;
  const box = useAnimatedStyle(() => ({ height: withTiming(height) }));
  return (
    <Animated.View style={box}>
      {cards.map((card) => (
        <CardView
          key={card.id}
          positions={positions}
          cardsList={cards}
          card={card}
          onSelect={onChangeSelectedCard}
          isCovered={!!selectedCardId && card.id !== selectedCardId}
        />
      ))}
    </Animated.View>
  );
}
