import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { useLayoutEffect } from "react";
import { useWindowDimensions } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { CARD_HEADER_HEIGHT, CardView } from "./CardView";
import { listToObject, updateOrderWithSelectedCard } from "./cardOrder";

/** The rest of the card in front, below its own strip. */
const FRONT_CARD_REST = 170;
/** On a narrower screen a card that can be used is lower, in its proportions. */
const FULL_WIDTH = 390;
const PROPORTION = 0.65;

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

  const { width } = useWindowDimensions();
  const front = cards.find(({ id }) => id === selectedCardId) ?? cards.at(-1);
  const missing = front?.cardStatus === "ACTIVE" ? Math.max(0, FULL_WIDTH - width) * PROPORTION : 0;
  const height = CARD_HEADER_HEIGHT * cards.length + FRONT_CARD_REST - missing;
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
