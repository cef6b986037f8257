/*
 * Checks which list each card lands in and how its number and expiry are written. Both tests send
 * small made-up answers through the whole shaping, so dropping of repeats, grouping and formatting
 * are seen together.
 */
import { shapeCards } from "./shapeCards";

type Answer = NonNullable<Parameters<typeof shapeCards>[0]>;

/**
 * The cast lets a test send just the fields that matter to it.
 */
const answer = (cards: object[]) => ({ getMarvosaCards: { cards } }) as Answer;

test("cards are told apart by whom they belong to; one that comes twice is listed once", () => {
  const main = { id: "main", parentId: null };
  const secondary = { id: "secondary", parentId: "main" };
  // With its parent absent, this card is still listed and grouped under "elsewhere", but isn't
  // linked.
  const orphan = { id: "orphan", parentId: "elsewhere" };
  const cards = shapeCards(answer([secondary, main, orphan, secondary]));
  const idsOf = (list?: { id: string }[]) => list?.map(({ id }) => id);
  expect(idsOf(cards.cardsList)).toEqual(["secondary", "main", "orphan"]);
  expect(idsOf(cards.linkedCards)).toEqual(["main"]);
  expect(idsOf(cards.secondaryCardsByParentId.main)).toEqual(["secondary"]);
  expect(idsOf(cards.secondaryCardsByParentId.elsewhere)).toEqual(["orphan"]);
  expect([cards.isNoCards, shapeCards(null).isNoCards]).toEqual([false, true]);
});

// Spaces around a number survive the grouping but not the masking, and "soon", which is no date,
// gives an empty expiry.
test.each([
  ["6048310052764417", "2030-07-31", "6048 3100 5276 4417", "4417", "07/30"],
  [" 6048310052764417 ", "", " 6048 3100 5276 4417 ", "4417", ""],
  ["604831", "2030-08-01", "604831", "4831", "08/30"],
  [null, "soon", "", "", ""],
])("the number %p and expiry %p are written %p, %p and %p", (...values) => {
  const [cardNumber, expirationDate, written, maskedCardNumber, expirationDateFormat] = values;
  const { cardsList } = shapeCards(answer([{ id: "1", cardNumber, expirationDate }]));
  expect(cardsList).toMatchObject([{ cardNumber: written, maskedCardNumber, expirationDateFormat }]);
});
