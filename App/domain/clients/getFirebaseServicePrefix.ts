/** The services that the commerce proxy splits the shop API into, by the paths they answer. */
const services = {
  account: /^\/(customers|sessions|stores)/,
  catalog: /^\/(product|categories)/,
  bag: /^\/baskets/,
  checkout: /^\/order/,
} as const;

export type ShopService = keyof typeof services | "controller";

export function getFirebaseServicePrefix(path: string): ShopService {
  const names = Object.keys(services) as (keyof typeof services)[];
  const service = names.find((name) => services[name].test(path));
  if (service === "account" && path.includes("/baskets")) return "bag";
  if (service === "bag" && /\/(shipments|billing_address|payment_instruments)/.test(path)) return "checkout";
  return service ?? "controller";
}
