import type { Product } from "@domain/product/Product";
import { useRef, useState } from "react";

/** The members of a set that the shopper wants, by their place in the set. */
export function useChosenMembers() {
  const [chosen, setChosen] = useState<ReadonlyMap<number, Product>>(new Map());
  const [showErrors, setShowErrors] = useState(false);
  const tops = useRef(new Map<number, number>());

  return {
    chosen,
    /** Marks what is still to choose. */
    showErrors,
    setShowErrors,
    onSelect: (position: number, member: Product) =>
      setChosen((before) => new Map(before).set(position, member)),
    onRemove: (position: number) =>
      setChosen((before) => new Map([...before].filter(([other]) => other !== position))),
    onLayout: (position: number, top: number) => void tops.current.set(position, top),
    topOf: (position: number) => tops.current.get(position) ?? 0,
    /** In the order of the set. */
    inOrder: () => [...chosen].sort(([one], [other]) => one - other),
  };
}
