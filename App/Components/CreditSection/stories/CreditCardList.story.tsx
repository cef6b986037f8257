import { NonScrollingStory, type StoryFile } from "@developer/storyKit";
import type { CardType } from "@domain/graphql/operations.generated";
import { noop } from "@lib/pure/noop";
import type { ComponentProps } from "react";
import { CreditCardList } from "../CreditCardList/CreditCardList";
import { createRandomCreditCard } from "./createRandomCreditCard";

const list = (props: Partial<ComponentProps<typeof CreditCardList>> = {}) => (
  <NonScrollingStory>
    <CreditCardList cards={[]} contentContainerStyle={{ padding: 16 }} {...props} />
  </NonScrollingStory>
);
const cards = (count: number, typeOf?: () => CardType) =>
  Array.from({ length: count }, () => createRandomCreditCard(typeOf && { cardType: typeOf() }));
const refreshing = { refreshing: true, onRefresh: noop };

export default {
  group: "CreditCardList",
  stories: {
    Empty: () => list(),
    "Refreshing empty": () => list(refreshing),
    "Refreshing with Cards": () => list({ ...refreshing, cards: cards(1) }),
    "Single Card": () => list({ cards: cards(1) }),
    "Multiple Cards": () => list({ cards: cards(9) }),
    "List with only additional cards": () => list({ cards: cards(6, () => "ADDITIONAL") }),
    "List with only main cards": () => list({ cards: cards(6, () => "MAIN") }),
    "List with both primary and additional cards": () =>
      list({ cards: cards(6, () => (Math.random() < 0.5 ? "ADDITIONAL" : "MAIN")) }),
  },
} satisfies StoryFile;
