/*
 * Sends requests through the fault middleware in front of a small echo server, and checks the
 * answers, how often the work was done and what the log keeps. Each case gets a fresh server and
 * fault list, so nothing carries over. Requests go in by `app.request`, with no Node socket behind
 * them, so a dropped or lost connection shows here as a 503.
 */
import { Hono } from "hono";
import { createFaults, type Fault } from "./faults.ts";

function start() {
  const app = new Hono();
  const faults = createFaults(app.fetch);
  // Has to stand before the routes: Hono runs handlers in order of registration, and one that
  // answers first would leave the faults out.
  app.use(faults.middleware);
  // Reads the raw body, so it fails if the middleware has used up the original instead of a copy.
  app.post("*", async (context) => context.json({ heard: await context.req.raw.json() }));
  app.get("*", (context) => context.json({ heard: context.req.path }));
  return { faults, app };
}

const GRAPHQL = "/functions/apolloServer/graphql";
const mutation = (body: object) => ({ method: "POST", body: JSON.stringify(body) });

// The rows with 200 are requests that the fault must pass by: another screen, another service
// under `/api/`, another operation. One `GetToken` row sends no `operationName`, so the name has
// to come out of the query's text.
test.each<[Fault, string, RequestInit | undefined, number]>([
  [{ service: "content", status: 503 }, "/api/remote-screen?name=Config", undefined, 503],
  [{ service: "content", status: 503, only: "Config" }, "/api/remote-screen?name=Config", undefined, 503],
  [{ service: "content", status: 503, only: "Config" }, "/api/remote-screen?name=Templates", undefined, 200],
  [{ service: "content", status: 503 }, "/api/ocapi-catalog/marvosa/categories/root", undefined, 200],
  [
    { service: "proxy", status: 500, only: "/orders" },
    "/api/ocapi-checkout/marvosa/orders/1",
    undefined,
    500,
  ],
  [{ service: "storefront", status: 500 }, "/walletapp", undefined, 500],
  [{ service: "graphql", status: 503, only: "Login" }, GRAPHQL, mutation({ operationName: "Login" }), 503],
  [
    { service: "graphql", status: 503, only: "GetToken" },
    GRAPHQL,
    mutation({ query: "mutation GetToken($input: I!) { a }" }),
    503,
  ],
  [
    { service: "graphql", status: 503, only: "GetToken" },
    `${GRAPHQL}?operationName=GetProduct`,
    undefined,
    200,
  ],
])("%j meets %s %j with %i", async (fault, path, init, status) => {
  const { faults, app } = start();
  faults.add(fault);
  expect((await app.request(path, init)).status).toBe(status);
});

test("a fault ends after its number of requests, and the newest counts first", async () => {
  const { faults, app } = start();
  faults.add({ service: "shopper", status: 500 });
  // Stands before the 500 and uses itself up: `times` goes from 2 to 1 to 0, giving 404 twice; the
  // third request then meets the 500, which lasts until `clear`.
  faults.add({ service: "shopper", status: 404, times: 2 });
  const statuses = [];
  for (let count = 0; count < 3; count++) statuses.push((await app.request("/shopper/baskets")).status);
  faults.clear("shopper");
  statuses.push((await app.request("/shopper/baskets")).status);
  expect(statuses).toEqual([404, 404, 500, 200]);
});

test("a spoilt answer arrives as it was changed, and tells what was asked for", async () => {
  const { faults, app } = start();
  // A proxy request has no operation, so `name` is the path; the nine characters kept of the
  // answer are `{"heard":`.
  faults.add({ service: "proxy", spoil: (answer, name) => `${name} ${answer.slice(0, 9)}` });
  const answer = await app.request("/api/ocapi-checkout/marvosa/orders/1");
  expect([answer.status, await answer.text()]).toEqual([
    200,
    '/api/ocapi-checkout/marvosa/orders/1 {"heard":',
  ]);
});

// The numbers are how often the server does the work, and the status. A drop comes before the
// work, a loss after it. The second request of a `repeat` skips the faults; otherwise, without
// `times`, it would be repeated without end.
test.each<[Partial<Fault>, number, number]>([
  [{ drop: true }, 0, 503],
  [{ lose: true }, 1, 503],
  [{ repeat: true }, 2, 200],
  [{ repeat: true, lose: true }, 2, 503],
])("under %j a change is made, and told with", async (trouble, times, status) => {
  const { faults, app } = start();
  const heard: unknown[] = [];
  app.put("/shopper/baskets", async (context) => {
    heard.push(await context.req.json());
    return context.json({});
  });
  faults.add({ service: "shopper", ...trouble });
  const response = await app.request("/shopper/baskets", { method: "PUT", body: '{"quantity":2}' });
  expect([heard, response.status]).toEqual([Array(times).fill({ quantity: 2 }), status]);
});

test("an expired token is an error inside a good GraphQL answer, as the app's refresh expects", async () => {
  const { faults, app } = start();
  faults.add({ service: "graphql", status: 401 });
  const response = await app.request(`${GRAPHQL}?operationName=GetProduct`);
  expect(response.status).toBe(200);
  expect((await response.json()).errors[0].extensions.code).toBe("UNAUTHORIZED");
});

test("the log tells what was asked, leaves the body to the server and keeps no secrets", async () => {
  const { faults, app } = start();
  const body = { operationName: "Login", variables: { input: { password: "s3cret" } } };
  const response = await app.request(`${GRAPHQL}?key=s3cret`, {
    ...mutation(body),
    headers: { authorization: "Bearer s3cret" },
  });
  expect(await response.json()).toEqual({ heard: body });
  expect(faults.requests("graphql", "Login")).toMatchObject([{ method: "POST", path: GRAPHQL, status: 200 }]);
  expect(JSON.stringify(faults.requests())).not.toContain("s3cret");
  faults.forget();
  expect(faults.requests()).toHaveLength(0);
});
