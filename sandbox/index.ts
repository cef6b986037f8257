import { parseArgs } from "node:util";
import { serve } from "@hono/node-server";
import { createSandbox } from "./server.ts";

const { values } = parseArgs({
  options: {
    port: { type: "string", default: "4780" },
    /** Answer the local network too, for a phone. */
    lan: { type: "boolean", default: false },
    /** The address that clients use, when it is not localhost. */
    origin: { type: "string" },
  },
});

const port = Number(values.port);
const server = serve({
  fetch: createSandbox(values.origin ?? `http://localhost:${port}`).app.fetch,
  port,
  hostname: values.lan ? "0.0.0.0" : "127.0.0.1",
});

server.on("listening", () => console.log(`The sandbox answers at http://localhost:${port}/sandbox`));
server.on("error", (error: NodeJS.ErrnoException) => {
  console.error(
    error.code === "EADDRINUSE" ? `Port ${port} is in use.` : `The sandbox could not start: ${error.message}`,
  );
  process.exitCode = 1;
});
