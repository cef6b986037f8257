import { readFileSync } from "node:fs";
import type { World } from "../../store/types.ts";
import { helpTopics, type Section } from "./help.ts";
import { type SignedCode, signedCode } from "./signedCode.ts";

/** Without its indentation: phones load it. */
const source = (name: string) =>
  readFileSync(`${import.meta.dirname}/components/${name}.js`, "utf8").replace(/\n\s+/g, "\n");

/** Code that is the same but for what it shows: its word CONTENT becomes the content. */
function template<Content>(name: string) {
  const code = source(name);
  return (content: Content) => code.replace("CONTENT", () => JSON.stringify(content));
}

/** `scrolls` for a page of its own, not for a place within a list. */
export const articleCode = template<{ title: string; sections: Section[]; scrolls: boolean }>("Article");
export const shortcutsCode = template<{ name: string; image: string; url: string }[]>("Shortcuts");

/** One of the app's own rows of products. */
export const productsRowCode = template<{
  component: "RecentlyViewedProducts" | "RecommendationsCarousel";
  props?: { type?: string };
}>("ProductsRow");

const published = new Map([
  ["Components/Home/BottomContentSlot", source("BottomContentSlot")],
  ["Components/Account/CustomerServiceSection", source("CustomerService")],
  ...helpTopics.map(
    ({ path, es, sections }) => [path, articleCode({ title: es, sections, scrolls: true })] as const,
  ),
]);

/**
 * Places that the store leaves to the app's own components. They are answered without code, not refused:
 * the app asks for all of them when it starts, and one refusal fails everything asked for with it.
 */
const vacant = new Set([
  "Components/CreditPayments/CVVInfoSheet",
  "Components/Account/DashboardsContentSlot",
  "Components/CreditSection/Benefits/CreditBenefitsHeaderContent",
  "Components/CreditSection/Benefits/CardListSection",
  "Components/CreditSection/Benefits/CreditBenefitsNavigationContent",
  "Components/PDP/ProductContentRemote",
  "Components/Points/PointCardSection",
  "Components/ActionSheet",
  "Components/DesignSystem/Toast",
  "Components/MaintenanceContainer",
  "Components/CreditSection/CardLost",
]);

type Publication = { code: string; revision?: number };

const trials = new WeakMap<World, Map<string, Publication>>();

/** Fills a place, changes what stands there, or takes it back (without code), in this world alone. */
export function publishComponent(world: World, path: string, code: string, revision?: number) {
  trials.set(world, new Map(trials.get(world)).set(path, { code, revision }));
}

/** Undefined for a path that the server doesn't know. */
export function remoteComponent(world: World, path: string): SignedCode | undefined {
  const trial = trials.get(world)?.get(path);
  if (trial) return signedCode(world, path, trial.code, trial.revision);
  const code = published.get(path);
  if (code) return signedCode(world, path, code);
  if (vacant.has(path)) return { code: "", revision: 0, signature: "" };
}
