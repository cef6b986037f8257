/*
 * Runs the push service's start-up against the browser's push, with the remote settings and parts
 * of push replaced by spies. The tests go through the credentials, the token that is kept, the
 * channel and the unread count. Spies and stored values outlive a single test, so each test sets
 * the settings it depends on.
 */
import { delay } from "@lib/pure/promises";
import { crashMonitor } from "@platform/crashMonitor";
import { push } from "@platform/push";
import { remoteConfig } from "@platform/remoteConfig";
import { openSecureStore } from "@platform/secureStore";
import { renderHook, waitFor } from "@testing-library/react";
import { airshipService } from "./airship";
import { useMessageCenterCount } from "./messageCenterCount";

const configure = (values: Record<string, string>) =>
  jest.spyOn(remoteConfig, "getString").mockImplementation((key) => values[key] ?? "");

const calls = { start: jest.spyOn(push, "start"), enable: jest.spyOn(push, "enable") };

// Clearing forgets the calls but keeps the replaced implementations. Notifications count as off,
// so a start with credentials has to enable them.
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(push, "isEnabled").mockResolvedValue(false);
});

// The test starts push itself, before and after stopping: one "browser" instead of two shows that
// the listener was there without credentials and is gone after stop.
test("without both credentials the service stays off, but channels are still told", async () => {
  configure({ AIRSHIP_APP_KEY: "key" });
  const onChannelId = jest.fn();
  const stop = await airshipService(onChannelId);
  await push.start({ appKey: "", appSecret: "" });
  stop();
  await push.start({ appKey: "", appSecret: "" });
  expect(onChannelId.mock.calls).toEqual([["browser"]]);
  expect(calls.enable).not.toHaveBeenCalled();
});

test("notifications are enabled, and the first token that a start finds is kept", async () => {
  configure({ AIRSHIP_APP_KEY: "key", AIRSHIP_APP_SECRET: "secret" });
  calls.start.mockRejectedValueOnce(new Error("no network"));
  const report = jest.spyOn(crashMonitor, "notify").mockReturnValue();
  const token = jest.spyOn(push, "token");
  // The failed first start is reported and the rest goes on, hence three enablings. Round one has
  // no token, round two stores "first", and round three finds it and leaves "second" alone.
  for (const next of [undefined, "first", "second"]) {
    token.mockResolvedValue(next);
    await airshipService(() => {});
    // The token is kept without being awaited by the service, so the test gives it a moment.
    await delay(20);
  }
  expect(report).toHaveBeenCalledTimes(1);
  expect(calls.enable).toHaveBeenCalledTimes(3);
  expect(await openSecureStore().get("airship-token")).toBe("first");
});

test("the channel that the start opens is told", async () => {
  configure({ AIRSHIP_APP_KEY: "key", AIRSHIP_APP_SECRET: "secret" });
  const onChannelId = jest.fn();
  await airshipService(onChannelId);
  expect(onChannelId.mock.calls).toEqual([["browser"]]);
});

test("unread messages are counted for the bell", async () => {
  await airshipService(() => {});
  // The update passes through an asynchronous reading of the inbox before the hook shows it.
  const { result } = renderHook(useMessageCenterCount);
  await push.markRead("unknown");
  await waitFor(() => expect(result.current).toEqual({ messageUnreadCount: 0 }));
});
