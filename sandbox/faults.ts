import type { HttpBindings } from "@hono/node-server";
import { RESPONSE_ALREADY_SENT } from "@hono/node-server/utils/response";
import type { Context, MiddlewareHandler, Next } from "hono";
import type { ContentfulStatusCode } from "hono/utils/http-status";

export const services = [
  "graphql",
  "shopper",
  "proxy",
  "content",
  "visual",
  "maps",
  "storefront",
  "files",
  "pictures",
] as const;

export type Service = (typeof services)[number];

export type Fault = {
  service: Service;
  /** The name of a GraphQL operation or of a content screen, or a part of the path. Absent: every request. */
  only?: string;
  /** 401 is what the service answers to an expired token. */
  status?: number;
  /** Milliseconds to wait before the answer. Alone: the service is slow, but works. */
  delay?: number;
  /** Ends the connection before anything is done. */
  drop?: boolean;
  /** The work is done, then the connection dies under the answer. */
  lose?: boolean;
  /**
   * The work is done, its answer lost, and the same request comes once more, as browsers and proxies send it
   * by themselves. The client reads the second answer.
   */
  repeat?: boolean;
  /** The work is done, and its answer arrives changed. `name` is the operation's, or else the path. */
  spoil?: (answer: string, name: string) => string;
  /** How many requests it meets. Absent: until it is cleared. */
  times?: number;
};

type ActiveFault = Fault & { id: number };

/** What is kept of a request: neither query, headers nor body, since these carry keys and card data. */
export type RequestRecord = {
  time: string;
  method: string;
  path: string;
  service: Service;
  operation?: string;
  /** 0 when the connection was dropped. */
  status: number;
  /** Absent while the answer is awaited. */
  milliseconds?: number;
};

const KEPT_REQUESTS = 2000;

type Answer = (request: Request, env: unknown) => Response | Promise<Response>;

/** `answer` is the whole server, for requests that come twice. */
export function createFaults(answer: Answer) {
  let faults: ActiveFault[] = [];
  let lastId = 0;
  let requests: RequestRecord[] = [];
  const repeats = new WeakSet<Request>();

  const next = (service: Service, path: string, operation?: string) => {
    const fault = faults.find(
      ({ service: name, only }) => name === service && (!only || only === operation || path.includes(only)),
    );
    if (fault?.times !== undefined && --fault.times <= 0) faults = faults.filter((other) => other !== fault);
    return fault;
  };

  const middleware: MiddlewareHandler = async (context, proceed) => {
    const { method, path } = context.req;
    const start = performance.now();
    const service = serviceOf(path);
    const operation = await operationOf(context, service);
    const record: RequestRecord = {
      time: new Date().toISOString(),
      method,
      path,
      service,
      operation,
      status: 0,
    };
    requests.push(record);
    if (requests.length > KEPT_REQUESTS) requests = requests.slice(-KEPT_REQUESTS / 2);

    try {
      return await answerIn(context, proceed, record);
    } finally {
      record.milliseconds = Math.round(performance.now() - start);
    }
  };

  async function answerIn(context: Context, proceed: Next, record: RequestRecord) {
    const { service, path, operation } = record;
    const fault = repeats.has(context.req.raw) ? undefined : next(service, path, operation);
    const repeat = fault?.repeat && context.req.raw.clone();
    if (fault?.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay));
    if (fault?.drop) return drop(context);

    if (fault?.status) context.res = refusal(context, service, fault.status);
    else await proceed();
    if (repeat) {
      repeats.add(repeat);
      context.res = await answer(repeat, context.env);
    }
    if (fault?.spoil) {
      const { status, headers } = context.res;
      const answer = fault.spoil(await context.res.text(), operation ?? path);
      headers.delete("content-length");
      context.res = new Response(answer || null, { status, headers });
    }
    if (fault?.lose) {
      context.res = breakOff(context);
      return;
    }
    record.status = context.res.status;
  }

  return {
    middleware,
    /** `faults.add({ service: "graphql", only: "GetProduct", status: 500, times: 1 })` */
    add(fault: Fault) {
      // The newest counts first, so that a test can narrow what an earlier fault does.
      faults.unshift({ ...fault, id: ++lastId });
    },
    clear(service?: Service) {
      faults = service ? faults.filter((fault) => fault.service !== service) : [];
    },
    end(id: number) {
      faults = faults.filter((fault) => fault.id !== id);
    },
    active: (): readonly ActiveFault[] => faults,
    /** Requests since the start or the last `forget`, oldest first. `only` is read as in a fault. */
    requests: (service?: Service, only?: string): readonly RequestRecord[] =>
      requests.filter(
        (request) =>
          (!service || request.service === service) &&
          (!only || request.operation === only || request.path.includes(only)),
      ),
    forget() {
      requests = [];
    },
  };
}

export type Faults = ReturnType<typeof createFaults>;

function serviceOf(path: string): Service {
  if (path.startsWith("/functions/apolloServer/")) return "graphql";
  if (path.startsWith("/functions/") || path.startsWith("/files/")) return "files";
  if (path.startsWith("/api/ocapi-")) return "proxy";
  if (path.startsWith("/api/")) return "content";
  return services.find((service) => path.startsWith(`/${service}/`)) ?? "storefront";
}

async function operationOf({ req }: Context, service: Service): Promise<string | undefined> {
  if (service === "content") return req.query("name") ?? req.query("path") ?? req.query("slug");
  if (service !== "graphql") return;
  if (req.method !== "POST") return req.query("operationName");
  // A copy, since the GraphQL server reads the body itself.
  const body = await req.raw
    .clone()
    .json()
    .catch(() => undefined);
  return body?.operationName ?? /\b(?:query|mutation)\s+(\w+)/.exec(String(body?.query))?.[1];
}

function drop(context: Context<{ Bindings: Partial<HttpBindings> }>) {
  context.env?.incoming?.socket.destroy();
  return context.body(null, 503);
}

/** Begins an answer, since browsers send a request again by themselves when they hear nothing at all. */
function breakOff(context: Context<{ Bindings: Partial<HttpBindings> }>) {
  const outgoing = context.env?.outgoing;
  if (!outgoing) return context.body(null, 503);
  outgoing.writeHead(200, { "content-length": 2 });
  outgoing.write(" ", () => outgoing.destroy());
  return RESPONSE_ALREADY_SENT;
}

/** Each service refuses in its own words, as the app expects to read them. */
function refusal(context: Context, service: Service, code: number): Response {
  const status = code as ContentfulStatusCode;
  const expired = code === 401;
  const message = expired
    ? "Tu sesión expiró. Inicia sesión de nuevo."
    : "El servicio no está disponible por el momento.";
  switch (service) {
    case "graphql":
      return context.json(
        {
          errors: [{ message, extensions: { code: expired ? "UNAUTHORIZED" : "INTERNAL_SERVER_ERROR" } }],
          data: null,
        },
        // The server reports these inside a good answer; any other status is a failure on the way to it.
        expired || code === 500 ? 200 : status,
      );
    case "proxy":
      return context.json(
        { fault: { type: expired ? "ExpiredTokenException" : "InternalServerErrorException", message } },
        status,
      );
    case "shopper":
      return context.json(
        { title: expired ? "Unauthorized" : "Service Unavailable", detail: message },
        status,
      );
    case "content":
    case "visual":
    case "maps":
      return context.json({ message }, status);
    default:
      return context.text(message, status);
  }
}
