import type { MergedCategory } from "@domain/category/MergedCategory";
import { findFocusedRoute, getPathFromState, getStateFromPath } from "@react-navigation/native";
import { Routes } from "../names";
import { placeOf } from "../places";
import { actionTo, type Way } from "./actions";
import { getPathMap } from "./pathMap";

type Params = Record<string, unknown>;
type Route = { name: string; params?: object; state?: State };
type State = { type?: string; index?: number; routes: Route[] };

/**
 * What an address may tell, and the screen that it opens with that. All other params stay out of it, and so out
 * of the browser's history: they hold cards, orders, people and tokens.
 */
const shownParams: Record<string, ((params: Params) => [screen: string, params: Params]) | undefined> = {
  [Routes.Search]: ({ deeplinkQuery }) => [Routes.Search, { deeplinkQuery }],
  [Routes.PLP]: ({ query, categoryId, title }) =>
    query ? [Routes.Search, { deeplinkQuery: query }] : [Routes.PLP, { categoryId, title }],
  [Routes.PDP]: ({ productId }) => [Routes.PDP, { productId }],
  [Routes.CategoryLandingScreen]: ({ categoryId, title }) => [
    Routes.CategoryLandingScreen,
    { categoryId, title },
  ],
  [Routes.CategoryLevelTwo]: ({ categoryId }) => [Routes.CategoryDeepLinkScreen, { categoryId }],
  [Routes.CategoryLevelThree]: ({ categoryId, category }) => [
    Routes.CategoryDeepLinkScreen,
    { categoryId: parentOf(category as Partial<MergedCategory>), subCategoryId: categoryId },
  ],
  [Routes.CategoryDeepLinkScreen]: ({ categoryId, subCategoryId }) => [
    Routes.CategoryDeepLinkScreen,
    { categoryId, subCategoryId },
  ],
  [Routes.RemoteWebView]: ({ slug }) => [Routes.RemoteWebView, { slug }],
};

const parentOf = (category?: Partial<MergedCategory>) => category?.parentId ?? category?.parent_category_id;

const inside = (name: string, ...routes: Route[]): Route => ({ name, state: { routes } });
const home = () => ({
  routes: [inside(Routes.Main, inside(Routes.HomeNavigation, { name: Routes.Home }))],
});

/**
 * The screens that a path of the app opens. Anybody writes links: they set the params that the path map names for a
 * screen, and a query sets none.
 */
export function stateFromPath(path: string): ReturnType<typeof getStateFromPath> {
  if (path === "/") return home(); // most starts, which needn't read all paths
  const [named = ""] = withWholeAddress(withSoundEscapes(path)).split("?");
  const state = getStateFromPath(named, getPathMap());
  const route = state && findFocusedRoute(state);
  // The browser would go on showing it as it came, with whatever it holds.
  if (route) delete route.path;
  return state;
}

/** The escapes of one character, of one byte up to four; or a "%" that begins none. */
const ESCAPE = /%[0-7][\da-f]|%[c-f][\da-f](?:%[89ab][\da-f]){1,3}|%/gi;

/** People write "50% off" into a link, and "50%de descuento". */
const withSoundEscapes = (path: string) => path.replace(ESCAPE, (part) => (part === "%" ? "%25" : part));

/** Whether the app has a screen for the path. */
export function hasScreen(path: string) {
  const state = stateFromPath(path);
  return !state || findFocusedRoute(state)?.name !== Routes.NotFoundScreen;
}

/**
 * "webview/title/host/page?query": what follows the title is the page's address, with or without a scheme. One
 * that comes encoded is a param already.
 */
function withWholeAddress(path: string) {
  return path.replace(/^\/?webview\/([^/?]*)\/(?![^/?]*%(?:2F|3A))(.+)/is, (_, title, address) => {
    const page = /^https?:/i.test(address) ? address.replace(/:\/+/, "://") : `https://${address}`;
    return `webview/${title}/${encodeURIComponent(page)}`;
  });
}

/** The address of the screen in front or, when it can't be opened afresh, of the nearest one below it. */
export const pathFromState = (state: State) => addressIn(state, []) ?? "/";

function addressIn({ type, routes, index = routes.length - 1 }: State, parents: Way): string | undefined {
  const lowest = type === "tab" ? index : 0; // tabs lie side by side
  for (let i = index; i >= lowest; i--) {
    const route = routes[i];
    const address = route && addressOf(route, parents);
    if (address) return address;
  }
  return undefined;
}

function addressOf(route: Route, parents: Way): string | undefined {
  const place = [...parents, route.name];
  const inside = route.state && addressIn(route.state, place);
  if (inside) return inside;
  const { routeName } = (route.params ?? {}) as { routeName?: string };
  if (route.name === Routes.Splash && routeName) return addressOf({ name: routeName }, parents);
  if (placeOf(route.name)?.hasNoAddress) return undefined;

  const shown = shownParams[route.name]?.((route.params ?? {}) as Params);
  if (shown)
    return mappedPath(parents, ...shown) ?? mappedPath([Routes.Main, Routes.HomeNavigation], ...shown);
  const action = actionTo(place);
  return mappedPath(parents, route.name) ?? (action && `/action/${action}`);
}

/** Its path in the path map, when that really leads back to the same screen. */
function mappedPath(parents: Way, name: string, params: Params = {}) {
  const inside = parents.reduceRight<State>(
    (inner, parent) => ({ routes: [{ name: parent, state: inner }] }),
    { routes: [{ name, params }] },
  );
  const path = getPathFromState(inside as Parameters<typeof getPathFromState>[0], getPathMap());
  const state = stateFromPath(path);
  const opened = state && findFocusedRoute(state);
  const isSame = Object.entries(opened?.params ?? {}).every(
    ([key, value]) => value === params[key]?.toString(),
  );
  return opened?.name === name && isSame ? path : undefined;
}
