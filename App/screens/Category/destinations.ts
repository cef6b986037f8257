import { displayName } from "@domain/category/categoryNames";
import type { MergedCategory } from "@domain/category/MergedCategory";
import { AppConstants } from "@lib/AppConstants";
import { decodeEscapes } from "@lib/pure/text/decodeEscapes";
import { Routes } from "@routes/RootNavigation";
import type { ScreensIn } from "@routes/routeParams";

/** A screen of the category tab and what it opens with. */
export type Destination = {
  [Name in keyof ScreensIn<"categories">]: { name: Name; params: ScreensIn<"categories">[Name] };
}[keyof ScreensIn<"categories">];

type HasLandingPage = (id: string) => boolean;

const landingPage = (categoryId: string, title: string): Destination => ({
  name: Routes.CategoryLandingScreen,
  params: { categoryId, title },
});
const productList = (categoryId: string, title: string): Destination => ({
  name: Routes.PLP,
  params: { categoryId, title },
});

/** Where a category leads from the grid (1) or from the second or third level. */
export function fromCategory(
  level: 1 | 2 | 3,
  category: MergedCategory,
  hasLandingPage: HasLandingPage,
): Destination | undefined {
  const { id = "", categories, url } = category;
  const title = displayName(category);

  if (hasLandingPage(id)) return landingPage(id, title);
  if (level < 3 && categories.length) {
    const next = level === 1 ? Routes.CategoryLevelTwo : Routes.CategoryLevelThree;
    return { name: next, params: { title, categoryId: id, category } };
  }
  if (level > 1 && url) return fromLink(url);
  return productList(id, title);
}

/** Where the row above a category's subcategories leads: to all of it. */
export function fromViewAll({ id = "", name = "" }: MergedCategory, hasLandingPage: HasLandingPage) {
  const landingId = id + AppConstants.BANNER_CLP_ID;
  return hasLandingPage(landingId) ? landingPage(landingId, name) : productList(id, name);
}

/** "…plp/", a category and its title. Any other link leads nowhere. */
function fromLink(url: string) {
  const [, list, more] = url.split("plp/");
  if (list === undefined || more !== undefined) return undefined;
  const [id = "", title] = list.split("/");
  return productList(id, decodeEscapes(title || id));
}
