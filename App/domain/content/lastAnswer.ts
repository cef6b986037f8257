import { json, type Shape } from "@lib/pure/shapes";
import { setAsyncStorageItem, storage } from "@storage";

/**
 * For an answer that home can't do without. It is kept apart from the others, which go when nobody reads them, after a
 * day and with an update: a start always has the last one, however old, until a new one comes.
 */
export const lastAnswer =
  <Answer extends object>(key: string, shape: Shape<Answer>) =>
  (ask: () => Promise<Answer>) => ({
    async queryFn() {
      const answer = await ask();
      setAsyncStorageItem(key, answer);
      return answer;
    },
    initialData: () => json(shape)(storage.getString(key)),
    initialDataUpdatedAt: 0,
  });
