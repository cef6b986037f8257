/*
 * Serves the sandbox's control page and, under /api, a JSON API that reads and changes the World
 * and Faults it is given. An API request first passes the origin check; its route then parses the
 * body with read, checks the fields it needs and changes the shared state. Bad input leaves
 * through refuse, which throws a 400 rather than returning, so the lines after it can count on
 * checked values. The push stream is the one route that stays open, forwarding messages until its
 * client leaves.
 */
import { readFileSync } from "node:fs";
import { type Context, Hono } from "hono";
import { HTTPException } from "hono/http-exception";
import { streamSSE } from "hono/streaming";
import { type Fault, type Faults, type Service, services } from "../faults.ts";
import { sampleCustomers } from "../store/people.ts";
import { cardsNote, typedSamples } from "../store/typedSamples.ts";
import type { World } from "../store/types.ts";
import { resetWorld } from "../world.ts";
import { remoteConfigNames, remoteConfigServer } from "./remoteConfig.ts";

/**
 * Read again for each request, so an edited control.html shows on the next reload.
 */
const page = () => readFileSync(`${import.meta.dirname}/control.html`, "utf8");

/** The sandbox's own page, and the API that it, the journeys and the app's browser build use. */
export function controlServer(world: World, faults: Faults) {
  const app = new Hono();
  app.get("/", (context) => context.html(page()));

  const api = new Hono();
  // It changes things, and every web page that is open on this machine can reach it.
  api.use(async (context, next) => {
    // Hono runs handlers in the order they are registered, so this has to stay above the routes. A
    // request without an Origin header, such as a plain same-origin GET or a call from a script,
    // goes through.
    const origin = context.req.header("origin");
    if (origin && !isOurs(origin, world.origin, context.req.url)) {
      return context.json({ message: "Not from this page." }, 403);
    }
    await next();
  });

  api.get("/state", (context) =>
    context.json({
      now: world.clock.now(),
      services,
      faults: faults.active(),
      remoteConfig: Object.fromEntries(world.remoteConfig),
      remoteConfigNames,
      customers: sampleCustomers,
      typedSamples,
      cardsNote,
    }),
  );

  api.post("/faults", async (context) => {
    // readFault throws before add runs, so a refused fault leaves the list as it was.
    faults.add(readFault(await read(context)));
    return context.json(faults.active());
  });
  api.delete("/faults", (context) => {
    const id = context.req.query("id");
    // An id wins over a service. With neither in the query, clear gets undefined and ends every
    // fault, as the reset does.
    if (id) faults.end(Number(id));
    else faults.clear(context.req.query("service") as Service | undefined);
    return context.json(faults.active());
  });

  api.get("/requests", (context) =>
    context.json(
      faults.requests(context.req.query("service") as Service | undefined, context.req.query("only")),
    ),
  );
  api.delete("/requests", (context) => {
    faults.forget();
    return context.body(null, 204);
  });

  api.post("/expire-tokens", async (context) => {
    const { refreshTokensToo } = await read(context);
    // Only a literal true counts; "true" or 1 is taken as false.
    world.sessions.expireAll({ refreshTokensToo: refreshTokensToo === true });
    return context.body(null, 204);
  });

  api.post("/clock", async (context) => {
    const { milliseconds } = await read(context);
    // Texts, fractions and a missing value are refused; zero and negative numbers pass.
    if (!Number.isSafeInteger(milliseconds)) return refuse("milliseconds is a whole number.");
    world.clock.shift(milliseconds as number);
    return context.json({ now: world.clock.now() });
  });

  api.route("/remote-config", remoteConfigServer(world));
  api.patch("/remote-config", async (context) => {
    for (const [key, value] of Object.entries(await read(context))) {
      // Has to come before the typeof test: typeof null is "object", so null would be refused
      // there instead of removing the key.
      if (value === null) world.remoteConfig.delete(key);
      else if (["string", "number", "boolean"].includes(typeof value)) {
        world.remoteConfig.set(key, value as string | number | boolean);
      } else return refuse(`${key} is a text, a number, true, false or null.`);
    }
    return context.json(Object.fromEntries(world.remoteConfig));
  });

  api.patch("/screens/:name", async (context) => {
    const name = context.req.param("name");
    // A shallow merge: a field of the body replaces the stored one whole, nested objects included,
    // and the other fields stay. A name without fields yet spreads undefined, which adds nothing,
    // so the first PATCH creates the entry.
    const fields = { ...world.screens.get(name), ...(await read(context)) };
    world.screens.set(name, fields);
    return context.json(fields);
  });

  api.get("/push/messages", (context) => context.json(world.push.messages));
  api.post("/push/messages", async (context) => {
    const { title, body, deepLink, html } = await read(context);
    if (typeof title !== "string" || !title.trim()) return refuse("title is missing.");
    const optional = (value: unknown) => (typeof value === "string" && value ? value : undefined);
    const message = { title, body: optional(body) ?? "", deepLink: optional(deepLink), html: optional(html) };
    return context.json(world.push.send(message), 201);
  });
  api.get("/push/stream", (context) =>
    streamSSE(context, async (stream) => {
      // Listening starts before the first write, so a message sent as soon as the client sees the
      // stream open still reaches it.
      const stop = world.push.listen((message) => void stream.writeSSE({ data: JSON.stringify(message) }));
      // Without a first line, browsers don't count the stream as open.
      await stream.write(": open\n\n");
      // streamSSE closes the stream once this callback ends, so it waits here until the client
      // disconnects, and only then stops listening.
      await new Promise<void>((resolve) => stream.onAbort(resolve));
      stop();
    }),
  );

  api.post("/reset", (context) => {
    resetWorld(world);
    // The faults and the request log live outside the world, so resetWorld doesn't reach them.
    faults.clear();
    faults.forget();
    return context.body(null, 204);
  });

  return app.route("/api", api);
}

function refuse(message: string): never {
  throw new HTTPException(400, { message });
}

async function read(context: Context): Promise<Record<string, unknown>> {
  // An empty body counts as {}, so routes whose fields are all optional can be called without one.
  const text = await context.req.text();
  try {
    const body = JSON.parse(text || "{}");
    if (body && typeof body === "object" && !Array.isArray(body)) return body;
  } catch {
    // Told below.
  }
  // Stands outside the try, or the catch would swallow its exception.
  return refuse("The body is a JSON object.");
}

function readFault({ service, only, status, delay, times, ...flags }: Record<string, unknown>): Fault {
  if (!services.includes(service as Service)) refuse(`service is one of ${services.join(", ")}.`);
  // A missing value stays undefined, but null and "500" are refused, since Number.isInteger
  // converts nothing. Both bounds are included. Neither range reaches 0, so a given status or
  // delay is truthy in the check below.
  const whole = (name: string, value: unknown, low: number, high: number) => {
    if (value === undefined) return undefined;
    if (Number.isInteger(value) && (value as number) >= low && (value as number) <= high)
      return value as number;
    return refuse(`${name} is a whole number from ${low} to ${high}.`);
  };
  const fault: Fault = {
    service: service as Service,
    only: typeof only === "string" && only ? only : undefined,
    status: whole("status", status, 400, 599),
    delay: whole("delay", delay, 1, 600_000),
    drop: flags.drop === true || undefined,
    lose: flags.lose === true || undefined,
    repeat: flags.repeat === true || undefined,
    times: whole("times", times, 1, 1_000_000),
  };
  // only and times merely narrow a fault, so { service: "graphql" } or one with just times ends
  // here.
  if (!(fault.status || fault.delay || fault.drop || fault.lose || fault.repeat)) {
    refuse("Say what fails: status, delay, drop, lose or repeat.");
  }
  return fault;
}

const LOOPBACK = /^(localhost|.+\.localhost|127\.\d+\.\d+\.\d+|\[::1\])$/;
const LOCAL_NETWORK = /^(10|192\.168|172\.(1[6-9]|2\d|3[01]))(\.\d+)+$/;

/** True for pages served by this machine: the app runs on another port than the sandbox. */
function isOurs(origin: string, sandbox: string, asked: string): boolean {
  // Browsers send the text "null" for pages without an origin of their own, and that is no URL.
  if (!URL.canParse(origin)) return false;
  const { hostname } = new URL(origin);
  if (LOOPBACK.test(hostname) || hostname === new URL(sandbox).hostname) return true;
  // A number can't be made to point here by a foreign name server, as a name can.
  return LOCAL_NETWORK.test(hostname) && hostname === new URL(asked).hostname;
}
