import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { noop } from "@lib/pure/noop";
import { ActivatedCardDetails } from "../CardsWallet/ActivatedCardDetails";
import { CardList } from "../CardsWallet/CardList";
import { CardsWallet } from "../CardsWallet/CardsWallet";
import { NotActivatedCardDetails } from "../CardsWallet/NotActivatedCardDetails";
import { useFrontCard } from "../CardsWallet/useFrontCard";
import { NoCards } from "../Resume/NoCards";
import { sampleCard } from "./sampleCard";

const additional: MarvosaCard = {
  ...sampleCard,
  id: "a40c7d52be1946f8837d5f20c9e61b74",
  cardType: "ADDITIONAL",
  cardNumber: "6048 0000 0000 0009",
  maskedCardNumber: "0009",
  totalBalance: "0",
};
const cards: MarvosaCard[] = [additional, { ...sampleCard, cardDescription: "ORBEL" }];

function Wallet({ cardsList }: { cardsList: MarvosaCard[] }) {
  const { frontCard, pressCard } = useFrontCard(cardsList);
  return <CardsWallet cardsList={cardsList} frontCard={frontCard} onPressCard={pressCard} />;
}

export default {
  group: "Resume",
  stories: {
    ActivatedCardDetails: () => (
      <Story>
        <UseCase text="Without a card" noPad>
          <ActivatedCardDetails />
        </UseCase>
        <UseCase text="With a refund" noPad>
          <ActivatedCardDetails card={sampleCard} />
        </UseCase>
      </Story>
    ),
    CardList: () => (
      <Story>
        <UseCase text="Default">
          <CardList cardsList={cards} onChangeSelectedCard={noop} />
        </UseCase>
      </Story>
    ),
    CardsWallet: () => (
      <Story>
        <UseCase text="Default" noPad>
          <Wallet cardsList={cards} />
        </UseCase>
        <UseCase text="Without cards of one's own" noPad>
          <Wallet cardsList={[]} />
        </UseCase>
      </Story>
    ),
    NoCards: () => (
      <Story>
        <UseCase text="Default" noPad>
          <NoCards />
        </UseCase>
      </Story>
    ),
    NotActivatedCardDetails: () => (
      <Story>
        <UseCase text="Default" noPad>
          <NotActivatedCardDetails />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
