import { useState } from "react";

/** For a refresh control that shows only what was pulled for: others, as on a return to the screen, are silent. */
export function usePulledRefresh(refresh: () => Promise<unknown>) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const onRefresh = async () => {
    setIsRefreshing(true);
    await refresh();
    setIsRefreshing(false);
  };
  return { isRefreshing, onRefresh };
}
