/*
 * Derives a card's list of movements from a seed and the current time, stepping back from
 * yesterday in gaps of a few days. The position in the list decides what an entry is, while one
 * generator draws gap, time, store and amount in turn. An added or moved draw therefore shifts the
 * values drawn after it.
 */
import { createRandom } from "./random.ts";
import type { CardTransaction } from "./types.ts";

const DAY = 86_400_000;
const stores = [
  "Polanco",
  "Santa Fe",
  "Coyoacán",
  "Guadalajara Centro",
  "Querétaro",
  "Puebla",
  "Monterrey Valle Oriente y Anexo",
  "Tienda en línea",
];
const departments = [
  "Zapatos de mujer",
  "Perfumería",
  "Joyería y relojes",
  "Electrónica",
  "Blancos y hogar",
  "Ropa de niña",
  "Bolsas y accesorios",
  "Muebles y decoración",
];
const plans = [
  "Crédito revolvente",
  "3 meses sin intereses",
  "6 meses sin intereses",
  "12 meses sin intereses",
];

/** Two years of a card's life, newest first: purchases, a payment now and then, a refund each year. */
export function movements(seed: number, now: Date): CardTransaction[] {
  const random = createRandom(seed);
  // Midnight UTC, so that the minutes added below stay within the day that daysAgo names.
  const today = Math.floor(now.getTime() / DAY) * DAY;
  const list: CardTransaction[] = [];
  // Gaps of two days or more keep the list newest first, whatever time of day is drawn.
  for (let daysAgo = 1; daysAgo < 715; daysAgo += random.whole(2, 9)) {
    const index = list.length;
    const shared = {
      reference: String(seed * 100_000 + 10_000 + index),
      // Between 11 and 18 hours in the middle of the country.
      date: new Date(today - daysAgo * DAY + random.whole(17 * 60, 24 * 60 - 1) * 60_000).toISOString(),
      store: random.pick(stores),
    };
    // Positions 7, 69, 131 and so on. These are odd and the payments' 4, 10, 16 are even, so the
    // two cases never compete.
    if (index % 62 === 7) {
      list.push({
        ...shared,
        department: "Reembolso anual",
        financing: "Abono a tu tarjeta",
        amount: random.whole(10, 90) * 10,
        type: "REIMBURSEMENT",
        status: "COMPLETED",
      });
    } else if (index % 6 === 4) {
      list.push({
        ...shared,
        department: "Pago a tu tarjeta",
        financing: "Pago en caja",
        amount: random.whole(8, 60) * 100,
        type: "CREDIT",
        status: "COMPLETED",
      });
    } else {
      // The entry at daysAgo 1 is a purchase still in progress; the next one is too only if the
      // first gap is 2 days.
      list.push({
        ...shared,
        department: random.pick(departments),
        financing: random.pick(plans),
        amount: random.whole(149, 5200) + random.pick([0, 0.5, 0.9]),
        type: "DEBIT",
        status: daysAgo < 4 ? "IN_PROGRESS" : "COMPLETED",
      });
    }
  }
  return list;
}
