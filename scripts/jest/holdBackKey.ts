import { act } from "@testing-library/react-native";
import { BackHandler } from "react-native";

type Handler = Parameters<typeof BackHandler.addEventListener>[1];

/** Gives what presses Android's back key: the phone asks the handlers that came last first, until one has used it. */
export function holdBackKey() {
  const handlers = new Set<Handler>();
  const event = {} as Parameters<Handler>[0];
  jest.spyOn(BackHandler, "addEventListener").mockImplementation((_, handler) => {
    handlers.add(handler);
    return { remove: () => void handlers.delete(handler) };
  });
  return () => act(() => void [...handlers].reverse().some((handler) => handler(event)));
}
