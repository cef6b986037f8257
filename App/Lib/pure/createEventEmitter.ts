type Handler<Detail> = (detail: Detail) => void;

/** Lets parts of the app tell each other that something happened without knowing each other. */
export function createEventEmitter<Event extends string, Detail = void>() {
  const handlers = new Map<Event, Set<Handler<Detail>>>();
  const off = (event: Event, handler: Handler<Detail>) => void handlers.get(event)?.delete(handler);

  return {
    /** Returns the way to stop listening. */
    on(event: Event, handler: Handler<Detail>) {
      handlers.set(event, new Set(handlers.get(event)).add(handler));
      return () => off(event, handler);
    },
    off,
    /** Tells whether anyone listens. */
    emit(event: Event, detail: Detail) {
      const listening = [...(handlers.get(event) ?? [])];
      for (const handler of listening) handler(detail);
      return listening.length > 0;
    },
  };
}
