import { noop } from "@lib/pure/noop";
import { currentCustomer, hasLeft } from "./asker";
import { forAsker } from "./forAsker";

/**
 * Sends a change. One that fails may be done all the same: its answer was lost, or it arrived twice and was refused
 * the second time. So `findDone` looks at the server before it counts as failed, and gives what the answer would
 * have been, or nothing.
 */
export const sendChange = <Answer>(
  send: () => Promise<Answer>,
  findDone: () => Promise<Answer | undefined>,
) =>
  forAsker(async () => {
    const sender = currentCustomer();
    try {
      return await send();
    } catch (failure) {
      const done = hasLeft(sender) ? undefined : await findDone().catch(noop);
      // To the next session everything looks removed.
      if (done === undefined || hasLeft(sender)) throw failure;
      return done;
    }
  });
