import { noop } from "@lib/noop";

/**
 * Sends a change. One that fails may be done all the same: its answer was lost, or it arrived twice and was refused
 * the second time. So `findDone` looks at the server before it counts as failed, and gives what the answer would
 * have been, or nothing.
 */
export async function sendChange<Answer>(
  send: () => Promise<Answer>,
  findDone: () => Promise<Answer | undefined>,
) {
  try {
    return await send();
  } catch (failure) {
    const done = await findDone().catch(noop);
    if (done === undefined) throw failure;
    return done;
  }
}
