import type { Basket } from "./types.ts";

type Coupon = {
  name: string;
  /** Taken off the bag: a share of it, or a fixed amount from a minimum purchase on. */
  percent?: number;
  amount?: number;
  minimum?: number;
  /** The coupon stops working this many minutes after it was entered. */
  minutes?: number;
  /** What the shop always answers to a code that gives no discount. */
  status?: string;
};

/** One code for each answer that a shopper can meet. */
export const coupons: Record<string, Coupon> = {
  MARVOSA10: { name: "10% en toda tu bolsa", percent: 10 },
  ESTRENA500: { name: "$500 en compras desde $5,000", amount: 500, minimum: 5000 },
  RELAMPAGO: { name: "20% por un minuto", percent: 20, minutes: 1 },
  SOLOTIENDA: { name: "Solo en tiendas", status: "no_applicable_promotion" },
  VERANO25: { name: "Rebajas de verano", status: "no_active_promotion" },
  BIENVENIDA: { name: "Primera compra", status: "customer_redemption_limit_exceeded" },
  PRIMEROS100: { name: "Para los primeros 100", status: "redemption_limit_exceeded" },
  CANJEADO: { name: "De un solo uso", status: "coupon_code_already_redeemed" },
  DESCONOCIDO: { name: "Sin registro", status: "coupon_code_unknown" },
};

const ACCEPTED = ["applied", "no_applicable_promotion"];

export const isAccepted = (statusCode: string) => ACCEPTED.includes(statusCode);

/** `subTotal` in pesos. */
export function couponStatus(entry: { code: string; addedAt: string }, subTotal: number, now: Date): string {
  const coupon = coupons[entry.code.toUpperCase()];
  if (!coupon) return "coupon_code_unknown";
  if (coupon.status) return coupon.status;
  if (coupon.minutes && now.getTime() - Date.parse(entry.addedAt) > coupon.minutes * 60_000) {
    return "coupon_disabled";
  }
  return subTotal > 0 && subTotal >= (coupon.minimum ?? 0) ? "applied" : "no_applicable_promotion";
}

/** The coupon that lowers the price of this bag, and by how many centavos. */
export function couponDiscount(basket: Basket, subTotalCents: number) {
  const applied = basket.coupons.find((entry) => entry.statusCode === "applied");
  const coupon = applied && coupons[applied.code.toUpperCase()];
  if (!coupon) return undefined;
  const cents = coupon.percent
    ? Math.round((subTotalCents * coupon.percent) / 100)
    : Math.min(subTotalCents, (coupon.amount ?? 0) * 100);
  return { code: applied.code, name: coupon.name, cents };
}
