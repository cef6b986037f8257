// npm run android|ios [-- --lan] [-- --device]: the sandbox, and the app on a phone, an emulator or a simulator.
const { spawnSync } = require("node:child_process");
const { existsSync } = require("node:fs");
const { homedir } = require("node:os");
const path = require("node:path");
const { env, install, start, stop } = require("./tools");
const { startSandbox } = require("./sandbox");

const [platform, ...options] = process.argv.slice(2);
const lan = options.includes("--lan");
const has = (tool, ...args) => spawnSync(tool, args, { env, stdio: "ignore" }).status === 0;

function checkTools() {
  if (platform === "ios") {
    if (process.platform !== "darwin") stop("The iPhone app can only be built on a Mac, with Xcode.");
    if (spawnSync("xcrun", ["simctl", "help"], { stdio: "ignore" }).status !== 0) {
      stop("Xcode is missing: install it from the App Store and open it once.");
    }
    return;
  }
  // Gradle finds the SDK by this setting alone, and Android Studio makes none.
  const usual = ["Library/Android/sdk", "Android/Sdk"].map((folder) => path.join(homedir(), folder));
  const sdk = env.ANDROID_HOME || env.ANDROID_SDK_ROOT || usual.find(existsSync);
  if (sdk) {
    env.ANDROID_HOME = sdk;
    env.PATH += path.delimiter + path.join(sdk, "platform-tools");
  }
  if (!has("adb", "version")) {
    stop("The Android tools (adb) are missing: install Android Studio and set ANDROID_HOME to its SDK.");
  }
  if (!has("java", "-version")) stop("Java is missing: install a JDK, version 17 or newer.");
}

/** An Android device reaches the sandbox under its own localhost, also one that is plugged in or started later. */
function forwardSandbox() {
  const { stdout } = spawnSync("adb", ["devices"], { env, encoding: "utf8" });
  for (const [, device] of stdout.matchAll(/^(\S+)\tdevice$/gm)) {
    spawnSync("adb", ["-s", device, "reverse", "tcp:4780", "tcp:4780"], { env, stdio: "ignore" });
  }
}

async function main() {
  checkTools(); // installing takes minutes
  install();
  await startSandbox({ lan });
  if (platform === "android" && !lan) {
    forwardSandbox();
    setInterval(forwardSandbox, 3000);
  }
  const rest = options.filter((option) => option !== "--lan");
  start("expo", [`run:${platform}`, ...rest]).on("exit", (code) => process.exit(code === null ? 1 : code));
}

main();
