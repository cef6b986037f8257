import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { tailwind } from "@lib/pure/tailwind";
import Animated, {
  FadeInDown,
  FadeOutDown,
  type SharedValue,
  useAnimatedStyle,
  withSpring,
} from "react-native-reanimated";
import { CreditCard } from "../CreditCard";
import { type CardPositions, updateOrderWithSelectedCard } from "./cardOrder";

/** What is seen of each card behind the first. */
export const CARD_HEADER_HEIGHT = 55;
const ANIMATION_SPRING_STIFFNESS = 70;
/** The kit's own mass and damping are for stiffer springs: with them a card would creep for seconds. */
const spring = { stiffness: ANIMATION_SPRING_STIFFNESS, mass: 1, damping: 14 };

type CardViewProps = {
  positions: SharedValue<CardPositions>;
  cardsList: readonly MarvosaCard[];
  card: MarvosaCard;
  onSelect: (id: string) => void;
  isCovered: boolean;
};

/** A card at its place in the stack. */
export function CardView({ positions, cardsList, card, onSelect, isCovered }: CardViewProps) {
  const { id } = card;
  const place = useAnimatedStyle(() => {
    const position = positions.get()[id] ?? 0;
    return {
      top: withSpring(position * CARD_HEADER_HEIGHT, spring),
      zIndex: position,
    };
  });

  const select = (selectedId: string) => {
    positions.set(updateOrderWithSelectedCard(cardsList, positions.get(), selectedId));
    onSelect(selectedId);
  };

  return (
    <Animated.View entering={FadeInDown} exiting={FadeOutDown} style={[tailwind`absolute inset-x-0`, place]}>
      <CreditCard
        variant={card.cardDescription}
        cardData={card}
        onChangeSelectedCard={select}
        isCovered={isCovered}
        showShadow
      />
    </Animated.View>
  );
}
