export const delay = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, milliseconds);
  });

export const delayRejectPromise = (reason: unknown, milliseconds = 3000) =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(reason), milliseconds);
  });

/** Starts each task as soon as fewer than `places` others run, in the order they came. */
export function takingTurns(places: number) {
  const waiting: (() => void)[] = [];
  let running = 0;
  return async <Result>(task: () => Promise<Result>) => {
    if (running < places) running++;
    else await new Promise<void>((resolve) => waiting.push(resolve));
    try {
      return await task();
    } finally {
      const next = waiting.shift();
      if (next) next();
      else running--;
    }
  };
}

/** Who calls while it runs joins, and gets the same answer: unless the first argument is another. */
export function joining<Inputs extends unknown[], Result>(task: (...inputs: Inputs) => Promise<Result>) {
  let running: { key: unknown; answer: Promise<Result> } | undefined;
  return (...inputs: Inputs) => {
    const [key] = inputs;
    if (running && running.key === key) return running.answer;
    const answer = task(...inputs).finally(() => {
      if (running?.answer === answer) running = undefined;
    });
    running = { key, answer };
    return answer;
  };
}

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
