const NEIGHBOURS = 2;

/** Whether a page's picture is to be there already: a quick swipe finds the next two loaded, and no more. */
export const isNear = (page: number, shown: number) => Math.abs(page - shown) <= NEIGHBOURS;
