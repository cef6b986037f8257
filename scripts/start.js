// npm start [-- --lan]: the sandbox and the app in the browser, both until Ctrl-C.
const { createInterface } = require("node:readline");
const { install, isFree, start, stop } = require("./tools");
const { startSandbox } = require("./sandbox");

const PORT = 8081;
const lan = process.argv.includes("--lan");

/** Resolves when the app's server answers; from then on its lines are shown. */
function startApp() {
  const server = start("expo", ["start", "--port", String(PORT), lan ? "--lan" : "--localhost"], {
    stdio: ["ignore", "pipe", "inherit"],
  });
  const early = [];
  return new Promise((resolve) => {
    let ready = false;
    createInterface(server.stdout).on("line", (line) => {
      if (ready) console.log(line);
      else early.push(line);
      if (line.startsWith("Logs for your project")) {
        ready = true;
        resolve();
      }
    });
    server.on("exit", () => stop([...(ready ? [] : early), "The app's server has ended."].join("\n")));
  });
}

/** Bundles the app once, so that the page is there at once when it is opened, and so are its other screens. */
async function warmUp(address) {
  const read = async (path) =>
    (await fetch(new URL(path, address), { headers: { accept: "text/html" } })).text();
  let code = await read("/");
  for (const part of [/<script src="([^"]+)/, /"(\/App\/navigation\/screens\.bundle[^"]+)/]) {
    const [, path] = part.exec(code) ?? [];
    if (path) code = await read(path);
  }
}

async function main() {
  install();
  if (!(await isFree(PORT)))
    stop(`Port ${PORT}, which the app needs, is in use: end the program that holds it.`);

  console.log("Starting the sandbox and the app…");
  const [{ customers }] = await Promise.all([startSandbox({ lan }), startApp()]);
  await warmUp(`http://localhost:${PORT}/`);

  process.exitCode = 0; // from here on, Ctrl-C is how it should end
  console.log(`
  The app       http://localhost:${PORT}   (looks best in a phone-sized window)
  The sandbox   http://localhost:4780/sandbox

  Sign in as
${customers.map(({ email, password, about }) => `    ${email.padEnd(20)}${password}   ${about}`).join("\n")}

  Ctrl-C ends both.
`);
}

main();
