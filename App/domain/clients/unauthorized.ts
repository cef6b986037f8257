type Handler = () => Promise<unknown>;

let handler: Handler | undefined;

/** The session stands above the clients, so it tells them here how to renew it. */
export function registerUnauthorizedHandler(renewSession: Handler) {
  handler = renewSession;
}

export const unauthorizedHandler = () => handler;
