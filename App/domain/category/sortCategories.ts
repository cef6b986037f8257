type Sortable = { order?: number };

/** In place, by `order`; those without one stay behind the others as they came. */
export const sortCategories = <Category extends Sortable>(categories: Category[]) =>
  categories.sort(({ order: one = LAST }, { order: other = LAST }) => one - other);

const LAST = Number.MAX_VALUE;
