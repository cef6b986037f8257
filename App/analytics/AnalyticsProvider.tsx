/*
 * Hands one analytics object down to the components below the provider through a React context.
 */
import { createContext, type ReactNode, useContext } from "react";
import type { analyticsEvents } from "./analyticsEvents";

/**
 * Derived from the object itself, so an event added there is typed here too.
 */
type AnalyticsEvents = typeof analyticsEvents;

const AnalyticsContext = createContext<AnalyticsEvents | undefined>(undefined);

type AnalyticsProviderProps = { analytics: AnalyticsEvents; children: ReactNode };

export function AnalyticsProvider({ analytics, children }: AnalyticsProviderProps) {
  return <AnalyticsContext value={analytics}>{children}</AnalyticsContext>;
}

/** The events to log; none outside a provider. */
export const useAnalytics = () => useContext(AnalyticsContext);
