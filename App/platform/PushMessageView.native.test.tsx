/*
 * Checks that the message view mounts only when the mocked service answers that it is flying, and
 * that a no is reported once.
 */
import { render, screen, waitFor } from "@testing-library/react-native";
import { NativeModules } from "react-native";
import { PushMessageView } from "./PushMessageView";

const mockIsFlying = jest.fn();
jest.mock("@ua/react-native-airship", () => ({
  default: { isFlying: mockIsFlying },
  MessageView: "MessageView",
}));
NativeModules.RNAirship = {};

test.each([
  ["the message shows once the service has started", true, "MessageView", 0],
  ["before that the view would end the app: it tells that it can't", false, undefined, 1],
])("%s", async (_, isFlying, view, failures) => {
  mockIsFlying.mockResolvedValue(isFlying);
  const onLoadError = jest.fn();
  await render(<PushMessageView messageId="1" onClose={jest.fn()} onLoadError={onLoadError} />);
  // The answer comes by a promise, so both are awaited; an empty tree has no type and gives
  // undefined.
  await waitFor(() => {
    expect(screen.toJSON()?.type).toBe(view);
    expect(onLoadError).toHaveBeenCalledTimes(failures);
  });
});
