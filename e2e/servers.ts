import { readdirSync, readFileSync, statSync } from "node:fs";
import { createServer, type RequestListener } from "node:http";
import type { AddressInfo } from "node:net";
import { extname, join } from "node:path";
import { gzipSync } from "node:zlib";
import { getRequestListener } from "@hono/node-server";
import { Hono } from "hono";
import { compress } from "hono/compress";
import { createSandbox } from "../sandbox/server.ts";

const exported = join(import.meta.dirname, "../.cache/bundles/web");
const types: Record<string, string> = {
  ".css": "text/css",
  ".html": "text/html",
  ".ico": "image/x-icon",
  ".js": "text/javascript",
  ".json": "application/json",
  ".png": "image/png",
  ".svg": "image/svg+xml",
  ".ttf": "font/ttf",
  ".woff2": "font/woff2",
};

/** Serves on a free port of this machine; `answer` learns the address before the first request. */
async function serve(answer: (origin: string) => RequestListener) {
  const server = createServer();
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  const origin = `http://localhost:${(server.address() as AddressInfo).port}`;
  server.on("request", answer(origin));
  return {
    origin,
    close() {
      server.closeAllConnections();
      server.close();
    },
  };
}

/** On a slow line answers are compressed, as those of real servers are. */
export async function serveSandbox({ isCompressed = false } = {}) {
  let sandbox!: ReturnType<typeof createSandbox>;
  const server = await serve((origin) => {
    sandbox = createSandbox(origin);
    const { fetch } = sandbox.app;
    const compressing = new Hono().use(compress()).mount("/", fetch);
    return getRequestListener(isCompressed ? compressing.fetch : fetch);
  });
  return { ...server, sandbox };
}

function read(folder: string) {
  const names = readdirSync(folder, { recursive: true, encoding: "utf8" });
  const files = names.filter((name) => statSync(join(folder, name)).isFile());
  return new Map(files.map((name) => [`/${name}`, readFileSync(join(folder, name))]));
}

/**
 * Serves the exported app as a good host does: what has a hash in its name is asked for once. The address of the
 * sandbox is built into its scripts: each copy gets its own.
 */
export function serveApp(sandboxOrigin: string, { folder = exported, isCompressed = false } = {}) {
  const files = read(folder);
  const { port } = new URL(sandboxOrigin);
  for (const [name, file] of files) {
    if (!name.endsWith(".js")) continue;
    const script = file.toString().replace(/(localhost|127\.0\.0\.1):4780/g, `$1:${port}`);
    files.set(name, isCompressed ? gzipSync(script) : Buffer.from(script));
  }
  return serve(() => (request, response) => {
    const { pathname } = new URL(request.url ?? "/", "http://localhost");
    const name = files.has(pathname) ? pathname : "/index.html";
    const type = extname(name);
    response.setHeader("content-type", types[type] ?? "application/octet-stream");
    if (/^\/(_expo|assets)\//.test(name)) {
      response.setHeader("cache-control", "public, max-age=31536000, immutable");
    }
    if (isCompressed && type === ".js") response.setHeader("content-encoding", "gzip");
    response.end(files.get(name));
  });
}
