import { useTemplatesScreenRemote } from "./screenReaders";

/** How the content server wants the products of a category or a brand shown. */
export function useCustomTemplate({ categoryId = "", brand = "" }: { categoryId?: string; brand?: string }) {
  const { templates } = useTemplatesScreenRemote();
  return Object.values(templates).find(
    ({ category_ids, brands }) => category_ids?.includes(categoryId) || brands?.includes(brand),
  );
}
