/*
 * Checks the order of the wallet from back to front: first the sorting by the sum of status and
 * type weights, then the way a chosen card moves forward and back. Cards are built from short
 * texts that double as ids, so expected orders can be read directly.
 */
import type { CardStatus, CardType } from "@domain/graphql/operations.generated";
import { listToObject, sortCardsByStatus, updateOrderWithSelectedCard } from "./cardOrder";

/** "ACTIVE MAIN", with that text as id too. */
const card = (id: string) => {
  // The cast isn't checked: a misspelt status or type has no weight, and the sort then treats that
  // card as equal to the others.
  const [cardStatus, cardType] = id.split(" ") as [CardStatus, CardType];
  return { id, cardStatus, cardType };
};
const inOrder = (ids: string[]) => sortCardsByStatus(ids.map(card)).map(({ id }) => id);

// In the third case INACTIVE MAIN weighs 3 + 3 = 6 and ACTIVE ADDITIONAL 5 + 0 = 5, so the
// inactive card stands in front. FROZEN MAIN also weighs 2 + 3 = 5, and the stable sort leaves
// such a tie in the order given.
test.each([
  [["ACTIVE MAIN", "ACTIVE ADDITIONAL"], ["ACTIVE ADDITIONAL", "ACTIVE MAIN"], "the holder's own card first"],
  [["ACTIVE ADDITIONAL", "BLOCKED MAIN"], ["BLOCKED MAIN", "ACTIVE ADDITIONAL"], "a card that works"],
  [["INACTIVE MAIN", "ACTIVE ADDITIONAL"], ["ACTIVE ADDITIONAL", "INACTIVE MAIN"], "the sum counts"],
  [["ACTIVE ADDITIONAL", "FROZEN MAIN"], ["ACTIVE ADDITIONAL", "FROZEN MAIN"], "a tie"],
  [["FROZEN MAIN", "ACTIVE ADDITIONAL"], ["FROZEN MAIN", "ACTIVE ADDITIONAL"], "the same tie, turned round"],
])("%j lie as %j: %s", (ids, expected) => {
  expect(inOrder(ids)).toEqual(expected);
});

test("a chosen card comes to the front and goes back to its place when another is chosen", () => {
  // The weights are 8, 4 and 6, so the sorted order is expired, corporate, main.
  const cards = sortCardsByStatus(["ACTIVE MAIN", "EXPIRED MAIN", "ACTIVE CORPORATE"].map(card));
  const first = updateOrderWithSelectedCard(cards, listToObject(cards), "EXPIRED MAIN");
  expect(first).toEqual({ "ACTIVE CORPORATE": 0, "ACTIVE MAIN": 1, "EXPIRED MAIN": 2 });
  // The expired card returns to 0 by its weight, wherever it was before.
  expect(updateOrderWithSelectedCard(cards, first, "ACTIVE CORPORATE")).toEqual({
    "EXPIRED MAIN": 0,
    "ACTIVE MAIN": 1,
    "ACTIVE CORPORATE": 2,
  });
});
