/*
 * Shows one sample card under different statuses. Each use case copies sampleCard and replaces
 * cardStatus, so the shared sample stays unchanged.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { CreditCard } from "../../CreditSection/CreditCard";
import { sampleCard } from "../../CreditSection/stories/sampleCard";

/**
 * Pairs and not a record by status, as ACTIVE comes twice; captions must be unique.
 */
const samples: [string, MarvosaCard["cardStatus"]][] = [
  ["Primary", "ACTIVE"],
  ["Secondary", "ACTIVE"],
  ["Frozen", "FROZEN"],
  ["Blocked", "BLOCKED"],
];

export default {
  group: "CreditCard",
  stories: {
    Variants: () => (
      <Story>
        {samples.map(([text, cardStatus]) => (
          <UseCase key={text} text={text}>
            <CreditCard cardData={{ ...sampleCard, cardStatus }} />
          </UseCase>
        ))}
      </Story>
    ),
  },
} satisfies StoryFile;
