/*
 * Drives the control API through the whole sandbox app. The world and the faults are created once
 * and shared by all tests here, so what one test leaves behind is there for the next; that is why
 * the fault test clears its faults at the end and the last test finishes on a reset state.
 */
import { createSandbox } from "../server.ts";

const { app, world, faults } = createSandbox("http://shop.test:4780");

const post = (path: string, body: unknown = {}, headers = {}) =>
  app.request(path, { method: "POST", body: JSON.stringify(body), headers });

test.each([
  [undefined, "http://localhost:4780", 200],
  ["http://localhost:8081", "http://localhost:4780", 200],
  ["http://127.0.0.1:8081", "http://localhost:4780", 200],
  ["http://shop.test:8081", "http://localhost:4780", 200],
  ["http://192.168.1.20:8081", "http://192.168.1.20:4780", 200],
  ["http://192.168.1.66", "http://192.168.1.20:4780", 403],
  ["https://evil.example", "http://localhost:4780", 403],
  ["https://localhost.evil.example", "http://localhost:4780", 403],
  ["http://evil.example", "http://evil.example", 403],
  ["null", "http://localhost:4780", 403],
])("a page from %s that asks %s gets %i", async (origin, host, status) => {
  const headers: Record<string, string> = origin ? { origin } : {};
  expect((await app.request(`${host}/sandbox/api/state`, { headers })).status).toBe(status);
});

test.each([
  ["faults", { service: "everything", status: 500 }],
  ["faults", { service: "graphql" }],
  ["faults", { service: "graphql", status: "500" }],
  ["clock", { milliseconds: "soon" }],
  ["push/messages", { body: "without a title" }],
  ["push/messages", ["no object"]],
])("%s refuses %j", async (path, body) => {
  expect((await post(`/sandbox/api/${path}`, body)).status).toBe(400);
});

test("one of two faults of a service ends alone; what it held up shows as waiting until it is answered", async () => {
  faults.add({ service: "storefront", only: "/bolsa", delay: 50 });
  faults.add({ service: "storefront", only: "/cuenta", status: 500 });
  const waiting = app.request("/bolsa");
  // Looks in while the request is still held: 10 ms is enough for it to arrive and well short of
  // its 50 ms delay.
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(faults.requests("storefront", "/bolsa").at(-1)?.milliseconds).toBeUndefined();
  await waiting;
  expect(faults.requests("storefront", "/bolsa").at(-1)?.milliseconds).toBeGreaterThan(40);

  // The later of the two faults comes first in active, so this ends the one for /cuenta.
  await app.request(`/sandbox/api/faults?id=${faults.active()[0]?.id}`, { method: "DELETE" });
  expect(faults.active().map(({ only }) => only)).toEqual(["/bolsa"]);
  faults.clear();
});

test("an app that listens gets the messages sent after a reset too", async () => {
  const response = await app.request("/sandbox/api/push/stream");
  const reader = (response.body as ReadableStream<Uint8Array>).getReader();
  const read = async () => new TextDecoder().decode((await reader.read()).value);
  // Takes the opening line off the stream; otherwise the next read would return it and JSON.parse
  // would fail.
  await read();
  await post("/sandbox/api/reset");
  await post("/sandbox/api/push/messages", { title: "Tu pedido va en camino" });
  expect(JSON.parse((await read()).replace(/^data: /, ""))).toMatchObject({
    title: "Tu pedido va en camino",
  });
  await reader.cancel();
});

test("a reset takes back what was changed", async () => {
  const before = Date.now();
  await post("/sandbox/api/clock", { milliseconds: 86_400_000 });
  await post("/sandbox/api/faults", { service: "storefront", status: 500 });
  await app.request("/sandbox/api/remote-config", {
    method: "PATCH",
    body: '{"SHOW_MAINTENANCE_SCREEN":true}',
  });
  // A nested value, which has to come back from world.screens unchanged.
  const sessionDuration = { contentSlot: { timeoutSeconds: 20, timeoutWarningSeconds: 10 } };
  await app.request("/sandbox/api/screens/CreditSessionDuration", {
    method: "PATCH",
    body: JSON.stringify(sessionDuration),
  });
  expect(Object.fromEntries(world.screens)).toEqual({ CreditSessionDuration: sessionDuration });
  const values = await (await app.request("/sandbox/api/remote-config")).json();
  // The username was never set here: the answer joins the changed values with others that the
  // server has itself.
  expect(values).toMatchObject({ SHOW_MAINTENANCE_SCREEN: true, STOREFRONT_DEV_AUTH_USERNAME: "storefront" });
  expect((await app.request("/")).status).toBe(500);

  await post("/sandbox/api/reset");
  // The clock was a whole day ahead, so less than a minute of difference shows that it is back.
  expect(world.clock.now().getTime() - before).toBeLessThan(60_000);
  // None of the four can be negative, so a sum of 0 means that each is empty. Count before the
  // next request to the shop, which would add to the log.
  expect(
    world.screens.size + world.remoteConfig.size + faults.active().length + faults.requests().length,
  ).toBe(0);
  expect((await app.request("/")).status).toBe(200);
});
