import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { MarvosaCardToggle } from "../MarvosaCardToggle";
import { createRandomCreditCard } from "./createRandomCreditCard";

const statuses = {
  "Active Card": "ACTIVE",
  "Frozen Card": "FROZEN",
  "Inactive Card": "INACTIVE",
  "Blocked Card": "BLOCKED",
  "Expired Card": "EXPIRED",
} as const;

export default {
  group: "MarvosaCardToggle",
  stories: {
    Variants: () => (
      <Story>
        {Object.entries(statuses).map(([text, cardStatus]) => (
          <UseCase key={text} text={text}>
            <MarvosaCardToggle card={createRandomCreditCard({ cardStatus })} />
          </UseCase>
        ))}
      </Story>
    ),
  },
} satisfies StoryFile;
