const LONGEST_WAIT = 500;

/** Runs a task of some milliseconds when it holds up no touch and no frame. Returns what calls it off. */
export function whenIdle(task: () => void) {
  if (typeof requestIdleCallback !== "function") {
    const timer = setTimeout(task);
    return () => clearTimeout(timer);
  }
  const id = requestIdleCallback(task, { timeout: LONGEST_WAIT });
  return () => cancelIdleCallback(id);
}
