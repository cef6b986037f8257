/*
 * Turns a link to a category into a destination in two stages. A category that has subcategories
 * opens its own list at once, even from a tree that is still filling; the landing page and the
 * general list wait until the tree is complete and the banners are known.
 */
import { displayName } from "@domain/category/categoryNames";
import type { MergedCategory } from "@domain/category/MergedCategory";
import { AppConstants } from "@lib/AppConstants";
import { plain } from "@lib/pure/text/plain";
import { Routes } from "@routes/RootNavigation";
import type { ScreenParams } from "@routes/screenParams";
import type { Destination } from "./destinations";

type Known = {
  tree: MergedCategory[];
  isTreeComplete: boolean;
  /** Absent as long as the banners are on their way. */
  hasLandingPage?: (id: string) => boolean;
};

/** What a link to a category opens. Nothing while that isn't known yet. */
export function resolveShopLink(
  link: ScreenParams["CategoryDeepLinkScreen"],
  { tree, isTreeComplete, hasLandingPage }: Known,
): Destination | undefined {
  const top = tree.find(isCalled(link?.categoryId));
  // A subcategory is looked up only under the matched top category. If it isn't found there, the
  // result is undefined and not the top category itself.
  const wanted = link?.subCategoryId ? top?.categories.find(isCalled(link.subCategoryId)) : top;
  if (wanted?.categories.length) {
    const { id: categoryId = "", name = "" } = wanted;
    return wanted === top
      ? { name: Routes.CategoryLevelTwo, params: { title: displayName(top), categoryId, category: top } }
      : { name: Routes.CategoryLevelThree, params: { title: name, categoryId, category: wanted } };
  }

  // Until then a category that wasn't found may still arrive, so undefined means "wait" and not
  // "absent".
  if (!isTreeComplete || !hasLandingPage) return undefined;
  const landingId = `${top?.id}${AppConstants.BANNER_CLP_ID}`;
  // The landing page is the top category's, and it serves only links that name a subcategory. An
  // unknown top leaves a meaningless landingId, which the check of top discards before it is used.
  if (!top || !link?.subCategoryId || !hasLandingPage(landingId)) {
    return { name: Routes.CategoryList, params: undefined };
  }
  return {
    name: Routes.CategoryLandingScreen,
    params: { categoryId: landingId, title: displayName(top), isDeepLink: true },
  };
}

/** By its id or its name. */
const isCalled =
  (text = "") =>
  ({ id, name }: MergedCategory) =>
    text !== "" && (id === text || plain(name ?? "") === plain(text));
