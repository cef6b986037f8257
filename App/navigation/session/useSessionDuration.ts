import { getValueFromRemoteScreen, useGetRemoteScreenQuery } from "@domain/content";

type Slot = { timeoutSeconds?: unknown; timeoutWarningSeconds?: unknown };

/** How long the store-card session lasts without a touch, and how long before its end it warns. */
export function useSessionDuration() {
  const { data } = useGetRemoteScreenQuery({ screenName: "CreditSessionDuration" });
  const slot = getValueFromRemoteScreen<Slot>("contentSlot", data);
  return {
    duration: milliseconds(slot?.timeoutSeconds) ?? 300_000,
    warningLead: milliseconds(slot?.timeoutWarningSeconds) ?? 240_000,
  };
}

const milliseconds = (seconds: unknown) => (typeof seconds === "number" ? seconds * 1000 : undefined);
