type ServerErrorEvent = "INTERNAL_SERVER_ERROR";
type Handler = () => void;

const handlers = new Map<ServerErrorEvent, Set<Handler>>();

/** Lets the clients tell the app's screens about server errors without knowing them. */
export const serverErrorEventEmitter = {
  on(event: ServerErrorEvent, handler: Handler) {
    handlers.set(event, new Set(handlers.get(event)).add(handler));
  },
  off(event: ServerErrorEvent, handler: Handler) {
    handlers.get(event)?.delete(handler);
  },
  emit(event: ServerErrorEvent) {
    for (const handler of [...(handlers.get(event) ?? [])]) handler();
  },
};
