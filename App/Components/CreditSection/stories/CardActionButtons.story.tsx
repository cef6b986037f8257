import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { CardActionButtons } from "../CardActions/CardActionButtons";
import { createRandomCreditCard } from "./createRandomCreditCard";

const types: [string, MarvosaCard["cardType"]][] = [
  ["Additional Card", "ADDITIONAL"],
  ["Main Card", "MAIN"],
  ["Corporate Card", "CORPORATE"],
  ["Protected Card", "PROTECTED"],
];

export default {
  group: "CardActionButtons",
  stories: {
    Variants: () => (
      <Story>
        {types.map(([text, cardType]) => (
          <UseCase key={text} text={text}>
            <CardActionButtons card={createRandomCreditCard({ cardType })} />
          </UseCase>
        ))}
      </Story>
    ),
  },
} satisfies StoryFile;
