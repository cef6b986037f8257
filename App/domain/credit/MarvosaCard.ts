import type { GetMarvosaCardsQuery } from "../graphql/operations.generated";

type CardsAnswer = NonNullable<GetMarvosaCardsQuery["getMarvosaCards"]>;

/** A store card as the screens show it: its number in groups of four, its masked number four digits long. */
export type MarvosaCard = NonNullable<CardsAnswer["cards"]>[number] & {
  /** "MM/yy" */
  expirationDateFormat: string;
};
