type Handler = () => void;

/** Lets parts of the app tell each other that something happened without knowing each other. */
export function createEventEmitter<Event extends string>() {
  const handlers = new Map<Event, Set<Handler>>();
  const off = (event: Event, handler: Handler) => void handlers.get(event)?.delete(handler);

  return {
    /** Returns the way to stop listening. */
    on(event: Event, handler: Handler) {
      handlers.set(event, new Set(handlers.get(event)).add(handler));
      return () => off(event, handler);
    },
    off,
    emit(event: Event) {
      for (const handler of [...(handlers.get(event) ?? [])]) handler();
    },
  };
}
