import { queryClient } from "../queryClient";
import { creditKeys } from "./creditKeys";

/**
 * For after a charge. Where the new balances and movements can't be read, the old ones would say that nothing was
 * paid, and the holder would pay again.
 */
export function forgetBalances() {
  void queryClient.resetQueries({ queryKey: creditKeys.credit });
  void queryClient.resetQueries({ queryKey: creditKeys.movements });
}
