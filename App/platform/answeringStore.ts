import { inTime } from "./inTime";
import type { SecureStore } from "./secureStore.types";

/** Without an answer nothing can be asked of the shop: a slow phone is given its time. */
const LONGEST_WAIT = 10_000;

/** None after a call without an answer: those behind it would wait as long, one after the other. */
let patience = LONGEST_WAIT;

const inPatience = <Result>(call: () => Promise<Result>) =>
  inTime(patience, async (limit) => {
    limit.addEventListener("abort", () => {
      patience = 0;
    });
    const answer = await call();
    patience = LONGEST_WAIT;
    return answer;
  });

/** Some systems' key stores never answer, and every request needs one: a silent store fails. */
export const answeringStore = (store: SecureStore): SecureStore => ({
  get: (key) => inPatience(() => store.get(key)),
  set: (key, value) => inPatience(() => store.set(key, value)),
  remove: (key) => inPatience(() => store.remove(key)),
});
