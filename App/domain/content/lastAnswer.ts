import { json, type Shape } from "@lib/shapes";
import { storage } from "@storage";

/**
 * An answer that home can't do without. It is kept apart from the other answers, which go when nobody reads them,
 * after a day and with an update: a start always has the last one, however old, until a new one comes.
 */
export const lastAnswer = <Answer>(key: string, shape: Shape<Answer>) => ({
  known: { initialData: () => json(shape)(storage.getString(key)), initialDataUpdatedAt: 0 },
  keep(answer: Answer) {
    try {
      storage.set(key, JSON.stringify(answer));
    } catch {
      // No room: the former one stays.
    }
    return answer;
  },
});
