/*
 * Gives `laterScript` a request that never settles: the wait of 120 seconds must end in a
 * rejection, for a second asker too.
 */
import { laterScript } from "./laterScript";

test("a script that never arrives keeps nobody waiting for ever, nor who asks again", async () => {
  jest.useFakeTimers();
  const { loadAhead } = laterScript(() => new Promise(() => {}));
  for (const asker of ["the first", "the next"]) {
    const outcome = loadAhead().catch(() => `${asker} was told`);
    await jest.advanceTimersByTimeAsync(121_000);
    // An outcome that is still pending loses this race to the plain string.
    expect(await Promise.race([outcome, "waits"])).toBe(`${asker} was told`);
  }
});
