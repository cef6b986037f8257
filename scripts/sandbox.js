// Starts the sandbox for `npm start` and for phones.
const { env, isFree, localAddress, readSettings, start, stop } = require("./tools");

const PORT = 4780;

/** What the sandbox tells of itself, or nothing when none answers. */
async function state() {
  try {
    return await (await fetch(`http://localhost:${PORT}/sandbox/api/state`)).json();
  } catch {
    return undefined;
  }
}

/**
 * Resolves to the sandbox's state once it answers. One that another command runs already is used as it is.
 * `lan` opens it to the local network, and makes the app that is built next use that address.
 */
async function startSandbox({ lan }) {
  const origin = `http://${lan ? localAddress() : "localhost"}:${PORT}`;
  env.SANDBOX = origin;
  // In development Expo reads the files once more, and then only whole settings count.
  if (lan) Object.assign(env, { ...readSettings("development", { SANDBOX: origin }), ...env });
  if (!(await isFree(PORT))) {
    const running = lan ? undefined : await state();
    return (
      running || stop(`Port ${PORT}, which the sandbox needs, is in use: end the program that holds it.`)
    );
  }
  const sandbox = start("node", ["sandbox/index.ts", "--origin", origin, ...(lan ? ["--lan"] : [])], {
    stdio: ["ignore", "ignore", "inherit"],
  });
  sandbox.on("exit", () => stop("The sandbox has ended."));
  while (true) {
    const running = await state();
    if (running) return running;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}

module.exports = { startSandbox };
