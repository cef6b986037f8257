import AppConfig from "@config/appConfig";
import type { Redirects } from "@domain/content/redirects";
import { isOurPage } from "@domain/webSession/isStorefront";
import storefrontPages from "./storefrontPages.json";

/** "https://…", "com.qzv.plenora://…"; not "tel:…", nor a mere path. */
export const stringHasScheme = (text: string) => text.includes("://");

/** What the app's own links begin with. It writes its links with the first. */
export const LINKING_PREFIXES = [...AppConfig.linkingProtocols];

/** A link as people write it into a text: without its scheme, or a mere path of the shop. */
export function completeLink(link: string) {
  if (link.startsWith("//")) return `https:${link}`;
  return link.startsWith("/") ? LINKING_PREFIXES[0] + link.slice(1) : link;
}

/** Whether the storefront's own address leads there, which phones hand to the app. */
export const isUniversalLink = isOurPage;

const CATEGORY_PAGE = new RegExp(`^/(${storefrontPages.categories.join("|")})(/.*)?$`);

const screens: Record<string, string | undefined> = storefrontPages.screens;

/** Whether the redirects are needed to find out what the page shows. */
export const isCategoryPage = (url: string) => CATEGORY_PAGE.test(pageOf(url));

type Rule = [page: RegExp, toPath: (match: RegExpMatchArray, redirects: Redirects) => string | undefined];

/** The storefront's pages and the links of previews, as paths of the app. The first that gives a path decides. */
const navPathWithRoutes: Rule[] = [
  [/^\/home\/banner_override\/time\/([^/]+)$/, ([, time]) => `home?time=${time}`],
  [CATEGORY_PAGE, ([page], redirects) => categoryPath(page, redirects)],
  [/^(?!\/webview\/).*\/p\/.*?([^-/]+)\.html$/, ([, productId]) => `products/${productId}`],
  [/^\/.+/, ([page]) => screens[page]],
];

/** The app's path for a link or a page of the storefront. One that it doesn't know stays as it is. */
export function urlToPath(url: string, redirectCategories: Redirects = {}) {
  const page = pageOf(url);
  for (const [pattern, toPath] of navPathWithRoutes) {
    const match = page.match(pattern);
    const navigationPath = match && toPath(match, redirectCategories);
    if (navigationPath) return { navigationPath };
  }
  return { navigationPath: pathOf(url) + new URL(url).search };
}

/** In a link of the app, what stands for the host is the path's first part. */
function pathOf(url: string) {
  const { protocol, host, pathname } = new URL(url);
  return LINKING_PREFIXES.includes(protocol) ? `/${host}${pathname}`.replace(/^\/+/, "/") : pathname;
}

const pageOf = (url: string) => pathOf(url).replace(/(?!^)\/+$/, "");

function categoryPath(page: string, redirects: Redirects) {
  const address = Object.keys(redirects).find((key) => URL.canParse(key) && pageOf(key) === page);
  const category = address && redirects[address];
  if (!category) return undefined;
  return ["plp", category.categoryId, category.title ?? ""].filter(Boolean).map(asSegment).join("/");
}

/** Only what would end the segment or break the path: titles stay as people read them. */
const asSegment = (text: string) => text.replace(/[/?#%]/g, encodeURIComponent);
