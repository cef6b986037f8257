/*
 * Shares one event emitter and one timer holder for the store-card session with all components
 * below the provider. Changing the timer in the ref renders nothing anew.
 */
import { createEventEmitter } from "@lib/pure/createEventEmitter";
import { createContext, type PropsWithChildren, use, useState } from "react";

type SessionEvent = "stopTimer" | "stopTimerAndLogout";
export type Timer = ReturnType<typeof setTimeout>;

const createSessionActivity = () => ({
  eventEmitter: createEventEmitter<SessionEvent>(),
  timeoutRef: { current: undefined as Timer | undefined },
});

const SessionActivityContext = createContext(createSessionActivity());

export function SessionActivityContextProvider({ children }: PropsWithChildren) {
  // useState calls the function on the first render only; a new activity on each render would lose
  // the listeners and the running timer.
  const [activity] = useState(createSessionActivity);
  return <SessionActivityContext value={activity}>{children}</SessionActivityContext>;
}

/** Stops the store-card session from anywhere. */
export const useSessionActivityEmitter = () => use(SessionActivityContext).eventEmitter;

/** Holds the timer of the store-card session; empty while none runs. */
export const useSessionActivityTimeoutRef = () => use(SessionActivityContext).timeoutRef;
