import { CreditCardVariants } from "@domain/credit/cardTiers";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { CardStatus, CardType } from "@domain/graphql/operations.generated";
import { generateUUID } from "@lib/pure/generateUUID";
import { addMonths, format } from "date-fns";
import { sampleCard } from "./sampleCard";

type Overrides = Partial<Pick<MarvosaCard, "cardType" | "cardStatus" | "cardDescription" | "parentId">>;

const firstNames = ["Ana Lucía", "Bruno", "Carla", "Diego", "Elena", "Fernando"];
const lastNames = ["Torres", "Villaseñor", "Robles", "Mendoza", "Ibarra", "Quintana"];

const upTo = (limit: number) => Math.floor(Math.random() * limit);
const oneOf = <Item>(items: readonly Item[]) => items[upTo(items.length)] as Item;

/** Another card each time, for the catalogue. */
export function createRandomCreditCard(overrides: Overrides = {}): MarvosaCard {
  const lastDigits = String(upTo(10_000)).padStart(4, "0");
  const expiry = format(addMonths(new Date(), 1 + upTo(60)), "MM/yyyy");
  return {
    ...sampleCard,
    id: generateUUID(),
    cardNumber: `6048 0000 0000 ${lastDigits}`,
    maskedCardNumber: lastDigits,
    cardType: oneOf(Object.values(CardType)),
    cardStatus: oneOf(Object.values(CardStatus)),
    cardDescription: oneOf(CreditCardVariants),
    creditAvailableAmount: String(upTo(100_000)),
    creditLimitAmount: "",
    expirationDate: expiry,
    expirationDateFormat: expiry,
    ownerFirstName: oneOf(firstNames),
    ownerLastName: oneOf(lastNames),
    pointsAmount: "",
    pointsTotal: "",
    reimbursementAmount: "",
    reimbursementExpiration: "",
    reimbursementTotal: "",
    totalBalance: "",
    ...overrides,
  };
}
