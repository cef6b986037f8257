import { slug } from "../../store/catalogue/text.ts";
import type { Category, World } from "../../store/types.ts";

/** Where each category has its page on the storefront, without the first "/". */
export function categoryPaths({ catalogue }: World): { category: Category; path: string }[] {
  const walk = (ids: string[], above: string): { category: Category; path: string }[] =>
    ids.flatMap((id) => {
      const category = catalogue.categories.get(id);
      if (!category) return [];
      const path = above ? `${above}/${slug(category.name)}` : id;
      return [{ category, path }, ...walk(category.children, path)];
    });
  return walk(catalogue.topLevel, "");
}

type Override = {
  id: string;
  parentId?: string;
  name?: string;
  image?: string;
  hide?: boolean;
  local?: boolean;
  useParentBanner?: boolean;
  showImage?: boolean;
  url?: string;
  order?: number;
};

/** What the store changes in the commerce platform's categories, and the entries that exist only here. */
export function categoryOverrides(world: World): Record<string, Override> {
  const { categories } = world.catalogue;
  const overrides = [...categories.values()].map(({ id, parentId, level }): Override => {
    const siblings = parentId ? categories.get(parentId)?.children : world.catalogue.topLevel;
    return {
      id,
      order: siblings?.indexOf(id),
      ...(level === 2 && { showImage: true }),
      // The lists below the second level carry the banners of the one above them.
      ...(level > 2 && { useParentBanner: true, parentId }),
    };
  });
  return Object.fromEntries(
    [...overrides, ...ownEntries(world)].map((override) => [override.id.replaceAll(".", "_"), override]),
  );
}

const ownEntries = ({ origin }: World): Override[] => [
  {
    id: "mujer-looks-de-noche",
    parentId: "mujer",
    name: "Looks de noche",
    image: `${origin}/pictures/category/mujer-ropa-vestidos-vestidos-de-noche.png?w=480`,
    showImage: true,
    url: "com.qzv.plenora://plp/mujer-ropa-vestidos-vestidos-de-noche/Looks%20de%20noche",
    order: 9,
    local: true,
    hide: false,
  },
  { id: "mujer-especial-de-verano", parentId: "mujer", name: "Especial de verano", local: true, hide: true },
];
