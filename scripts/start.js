// npm start [-- --lan]: the sandbox and the app in the browser, both until Ctrl-C.
const { createInterface } = require("node:readline");
const { existsSync } = require("node:fs");
const path = require("node:path");
const { env, install, isFree, localAddress, root, start, stop } = require("./tools");
const { startSandbox } = require("./sandbox");

const PORT = 8081;
const lan = process.argv.includes("--lan");
const address = `http://${lan ? localAddress() : "localhost"}:${PORT}`;

// One script, so that an error in a screen is told with its line; and nothing is downloaded for tools that nobody uses.
Object.assign(env, { EXPO_NO_METRO_LAZY: "1", EXPO_UNSTABLE_HEADLESS: "1" });

/** What browsers say of a layout that took two passes, and the view library of its tools: nothing is wrong. */
const isNoise = (line) => /^Web +(ERROR +null$|INFO +%cDownload the React DevTools)/.test(line);

/** Resolves when the app's server answers; from then on its lines are shown. */
function startApp() {
  const server = start("expo", ["start", "--port", String(PORT), lan ? "--lan" : "--localhost"], {
    stdio: ["ignore", "pipe", "inherit"],
  });
  const early = [];
  return new Promise((resolve) => {
    let ready = false;
    createInterface(server.stdout).on("line", (line) => {
      if (!ready) early.push(line);
      else if (!isNoise(line)) console.log(line);
      if (line.startsWith("Logs for your project")) {
        ready = true;
        resolve();
      }
    });
    server.on("exit", () => stop([...(ready ? [] : early), "The app's server has ended."].join("\n")));
  });
}

/** Bundles the app once, so that the page is there at once when it is opened. */
async function warmUp() {
  const read = async (path) =>
    (await fetch(`http://localhost:${PORT}${path}`, { headers: { accept: "text/html" } })).text();
  const [, script] = /<script src="([^"]+)/.exec(await read("/")) ?? [];
  if (script) await read(script);
}

async function main() {
  install();
  if (!(await isFree(PORT)))
    stop(`Port ${PORT}, which the app needs, is in use: end the program that holds it.`);

  const isFirst = !existsSync(path.join(root, ".expo"));
  console.log(`Starting the sandbox and the app…${isFirst ? " The first time, this takes a minute." : ""}`);
  const { customers, typedSamples, cardsNote } = await startSandbox({ lan });
  await startApp();
  await warmUp();

  process.exitCode = 0; // from here on, Ctrl-C is how it should end
  console.log(`
  The app       ${address}   (looks best in a phone-sized window)
  The sandbox   http://localhost:4780/sandbox

  Sign in as
${customers.map(({ email, password, about }) => `    ${email.padEnd(20)}${password}   ${about}`).join("\n")}

  What the forms take (${cardsNote[0].toLowerCase()}${cardsNote.slice(1, -1)})
${typedSamples.map(([what, ...values]) => `    ${what.padEnd(28)}${values.join(", ")}`).join("\n")}

  Ctrl-C ends both.
`);
}

main();
