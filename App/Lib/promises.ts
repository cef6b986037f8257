export const delay = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, milliseconds);
  });

export const delayRejectPromise = (reason: unknown, milliseconds = 3000) =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(reason), milliseconds);
  });

/** Tries once and then up to `retries` times more. Only the last failure is told. */
export async function retryPromise<Result>(
  attempt: () => Promise<Result>,
  retries: number,
  pause = 1000,
): Promise<Result> {
  try {
    return await attempt();
  } catch (error) {
    if (retries <= 0) throw error;
    await delay(pause);
    return retryPromise(attempt, retries - 1, pause);
  }
}
