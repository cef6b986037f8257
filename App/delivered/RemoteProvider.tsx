import { noop } from "@lib/pure/noop";
import { type ComponentType, createContext, type PropsWithChildren, useContext } from "react";
import type { Modules } from "./evaluate";
import type { Delivery } from "./signature";

export type RemoteContext = {
  /** What delivered code may import, by import name. */
  dependenciesMap: Modules;
  /** Asks for what the map lacks, as long as it lacks something. */
  loadMissing?: () => void;
  componentResolver?: (path: string) => Promise<Omit<Delivery, "subject">>;
  /** Stands in the place of a delivered component that failed. */
  ErrorBoundary?: ComponentType;
};

/** Without a provider delivered components wait, and the app's own show. */
const Context = createContext<RemoteContext>({ dependenciesMap: {}, loadMissing: noop });

export const useRemote = () => useContext(Context);

export function RemoteProvider({ children, ...value }: PropsWithChildren<RemoteContext>) {
  return <Context value={value}>{children}</Context>;
}
