const { spawnSync } = require("node:child_process");
const { accessSync, constants } = require("node:fs");
const path = require("node:path");

const names = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chrome"];
const apps = [
  "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
  "/Applications/Chromium.app/Contents/MacOS/Chromium",
];

function runs(file) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The path of a Chromium: the setting CHROMIUM, else the first that this machine has. */
function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH || "").split(path.delimiter);
  return [...folders.flatMap((folder) => names.map((name) => path.join(folder, name))), ...apps].find(runs);
}

/** Finds Chromium, or installs Debian's where that is possible. */
function getChromium() {
  const found = findChromium();
  if (found || process.getuid?.() !== 0) return found;
  const apt = (...args) => spawnSync("apt-get", args, { stdio: "ignore" }).status === 0;
  if (apt("update")) apt("install", "-y", "--no-install-recommends", "chromium");
  return findChromium();
}

module.exports = { findChromium, getChromium };
