import { createContext, useContext } from "react";

export type BagContextValue = {
  /** Units over all lines. */
  count: number;
  isEmpty: boolean;
};

export const BagContext = createContext<BagContextValue>({ count: 0, isEmpty: true });

export const useBag = () => useContext(BagContext);
