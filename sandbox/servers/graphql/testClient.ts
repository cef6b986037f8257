import { createSandbox } from "../../server.ts";

type Json = Awaited<ReturnType<Response["json"]>>;

export const GRAPHQL = "/functions/apolloServer/graphql";

/** A sandbox of its own and a way to ask its GraphQL server, signed in as the customer with that first name. */
export function startClient(firstName?: "ana" | "bruno" | "carla") {
  const { app, world } = createSandbox("http://sandbox.test");
  const signIn = (name: string) => world.sessions.login(`${name}@marvosa.test`, "Marvosa#2027")?.token ?? "";
  const client = {
    app,
    world,
    token: firstName ? signIn(firstName) : "",
    signIn(name: "ana" | "bruno" | "carla") {
      client.token = signIn(name);
    },
    request: (path: string, init: RequestInit = {}) =>
      app.request(path, { ...init, headers: { authorization: `Bearer ${client.token}`, ...init.headers } }),
    /** The answer of the one root field, or the extensions of the first error. */
    async ask(query: string, input?: object): Promise<Json> {
      const answer = await client.request(GRAPHQL, {
        method: "POST",
        headers: { "content-type": "application/json" },
        body: JSON.stringify({ query, variables: { input } }),
      });
      const { data, errors } = await answer.json();
      return errors ? { refused: errors[0].extensions } : Object.values(data)[0];
    },
  };
  return client;
}
