import { type ComponentType, createContext, type PropsWithChildren, useContext } from "react";
import type { Modules } from "./evaluate";

export type RemoteContext = {
  /** What delivered code may import, by import name. */
  dependenciesMap: Modules;
  componentResolver?: (path: string) => Promise<{ code: string; signature?: string }>;
  /** Stands in the place of a delivered component that failed. */
  ErrorBoundary?: ComponentType;
};

const Context = createContext<RemoteContext>({ dependenciesMap: {} });

export const useRemote = () => useContext(Context);

export function RemoteProvider({ children, ...value }: PropsWithChildren<RemoteContext>) {
  return <Context value={value}>{children}</Context>;
}
