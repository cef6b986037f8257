// What the commands share. Any Node from 20 on runs it, before anything is installed.
const { spawn, spawnSync } = require("node:child_process");
const { existsSync, statSync } = require("node:fs");
const { connect } = require("node:net");
const { networkInterfaces } = require("node:os");
const path = require("node:path");

const root = path.join(__dirname, "..");
const bins = path.join(root, "node_modules", ".bin");

/** The project's own tools come first, so that everything below runs on its Node 24. */
const env = {
  ...process.env,
  PATH: bins + path.delimiter + process.env.PATH,
  EXPO_NO_TELEMETRY: "1",
  EXPO_OFFLINE: "1",
};

/** Ends with one sentence for the person at the keyboard. */
function stop(sentence) {
  console.error(sentence);
  process.exit(1);
}

if (Number.parseInt(process.versions.node, 10) < 20) {
  stop(`This needs Node 20 or newer and found ${process.versions.node}: see https://nodejs.org.`);
}

function changedAt(file) {
  const found = path.join(root, file);
  return existsSync(found) ? statSync(found).mtimeMs : 0;
}

function npm(...args) {
  const { status, error } = spawnSync("npm", args, { cwd: root, stdio: "inherit" });
  if (error) stop("npm is missing: install Node with npm from https://nodejs.org.");
  if (status) stop(`"npm ${args[0]}" failed: the lines above say why.`);
}

/** Installs the packages when there are none, or when others are wanted since. */
function install() {
  const installed = changedAt("node_modules/.package-lock.json");
  if (installed && installed >= changedAt("package-lock.json") && existsSync(path.join(bins, "node"))) return;
  console.log("Installing packages…");
  // Only the package that brings Node 24 has something to do after it is unpacked.
  npm(installed ? "install" : "ci", "--ignore-scripts");
  npm("rebuild", "node");
}

const running = new Set();
process.on("exit", () => {
  for (const child of running) child.kill();
});
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => process.exit(process.exitCode ?? 130));

/** Starts one of the project's tools; it ends with this process at the latest. */
function start(tool, args, options) {
  const child = spawn(path.join(bins, tool), args, { cwd: root, env, stdio: "inherit", ...options });
  running.add(child);
  return child.on("exit", () => running.delete(child));
}

/** What the app's .env files set, written out in full; `outside` wins where one setting names another. */
function readSettings(mode, outside = {}) {
  return require("@expo/env").parseProjectEnv(root, { mode, systemEnv: outside }).env;
}

/** Is nobody listening there yet? */
function isFree(port) {
  return new Promise((resolve) => {
    const probe = connect(port, "localhost");
    probe.once("error", () => resolve(true));
    probe.once("connect", () => {
      probe.destroy();
      resolve(false);
    });
  });
}

/** This machine's address in the local network. */
function localAddress() {
  const addresses = Object.values(networkInterfaces()).flat();
  const found = addresses.find(({ family, internal }) => family === "IPv4" && !internal);
  return found ? found.address : stop("This machine is in no local network that a phone could share.");
}

module.exports = { root, env, install, isFree, localAddress, readSettings, start, stop };
