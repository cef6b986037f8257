import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { noop } from "@lib/pure/noop";
import { CreditCard } from "../CreditCard";
import { CreditCardOrbel } from "../CreditCard/tierFaces";
import { sampleCard } from "./sampleCard";

const face = (cardDescription: string, changes?: Partial<MarvosaCard>) => (
  <CreditCard
    variant={cardDescription}
    cardData={{ ...sampleCard, cardDescription, ...changes }}
    onChangeSelectedCard={noop}
    showShadow
  />
);
const tiers = ["VANTA", "ORBEL", "MARVOSA"];
const orbel = { ...sampleCard, cardDescription: "ORBEL" };

export default {
  group: "Store card",
  stories: {
    Tiers: () => (
      <Story>
        {tiers.map((tier) => (
          <UseCase key={tier} text={tier}>
            {face(tier)}
          </UseCase>
        ))}
      </Story>
    ),
    "Secondary card": () => (
      <Story>
        {tiers.map((tier) => (
          <UseCase key={tier} text={tier}>
            {face(tier, { cardType: "ADDITIONAL" })}
          </UseCase>
        ))}
      </Story>
    ),
    "Owner's name": () => (
      <Story>
        <UseCase text="In place of the balances" containerClassName="max-w-[390px]">
          <CreditCardOrbel cardData={orbel} ownerName="Ana Lucía Torres" />
        </UseCase>
        <UseCase text="Long name" containerClassName="max-w-[390px]">
          <CreditCardOrbel
            cardData={orbel}
            ownerName="María Guadalupe de los Ángeles Villaseñor Echeverría"
          />
        </UseCase>
      </Story>
    ),
    "Other states": () => (
      <Story>
        <UseCase text="Long amounts">
          {face("VANTA", { creditAvailableAmount: "12345678.99", totalBalance: "1987654.32" })}
        </UseCase>
        <UseCase text="Inactive">{face("ORBEL", { cardStatus: "INACTIVE" })}</UseCase>
        <UseCase text="Expired">{face("VANTA", { cardStatus: "EXPIRED" })}</UseCase>
        <UseCase text="Narrow" containerClassName="w-[320px]">
          {face("MARVOSA")}
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
