import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { CreditCardListItem } from "../CreditCardList/CreditCardListItem";
import { createRandomCreditCard } from "./createRandomCreditCard";

const tiers = { "Marvosa Card": "MARVOSA", "Orbel Card": "ORBEL", "Vanta Card": "VANTA" };

export default {
  group: "CreditCardListItem",
  stories: {
    "Secondary Card": () => (
      <Story>
        {Object.entries(tiers).map(([text, cardDescription]) => (
          <UseCase key={text} text={text}>
            <CreditCardListItem card={createRandomCreditCard({ cardDescription, cardType: "ADDITIONAL" })} />
          </UseCase>
        ))}
      </Story>
    ),
    "Main Card with Secondary Cards": () => (
      <Story>
        {Object.entries(tiers).map(([text, cardDescription]) => (
          <UseCase key={text} text={text}>
            <CreditCardListItem
              card={createRandomCreditCard({ cardDescription })}
              secondaryCards={[
                createRandomCreditCard({ cardDescription, cardType: "ADDITIONAL" }),
                createRandomCreditCard({ cardDescription, cardType: "ADDITIONAL" }),
              ]}
            />
          </UseCase>
        ))}
      </Story>
    ),
  },
} satisfies StoryFile;
