import assert from "node:assert/strict";
import { readFileSync } from "node:fs";
import { test } from "node:test";
import { publishComponent } from "../sandbox/servers/content/components.ts";
import { contentFaults } from "../sandbox/servers/content/signedCode.ts";
import { openApp } from "./openApp.ts";

type Records = { __marvosa?: { errors: Error[] } };

const TOAST = "Components/DesignSystem/Toast";

/** What each of these modules has to offer, by its source: the bundler leaves out what it thinks unused. */
const hubs = {
  "@analytics": "analytics/index.ts",
  "@components": "Components/index.ts",
  "@domain": "domain/graphql/operations.generated.ts",
  "@domain/product": "domain/product/index.ts",
  "@hooks": "hooks/index.ts",
  "@lib/Util": "Lib/Util.ts",
  "../../Lib/utils/utils": "Lib/utils/utils.ts",
  "@navigation/HeaderElements": "navigation/headers/HeaderElements/index.ts",
  "../Themes": "Themes/index.ts",
};

function exportsOf(file: string) {
  const source = readFileSync(`${import.meta.dirname}/../App/${file}`, "utf8");
  const lists = [...source.matchAll(/^export \{([^}]*)\}/gm)].flatMap(([, names = ""]) => names.split(","));
  const constants = [...source.matchAll(/^export const (\w+)/gm)].map(([, name = ""]) => name);
  const names = [...lists.map((name) => name.split(" as ").at(-1)?.trim() ?? ""), ...constants];
  return names.filter((name) => name && !name.startsWith("type "));
}

test("a delivered component finds everything that it may import", async (t) => {
  const names = Object.keys(hubs);
  const { page } = await openApp(t, {
    prepare: ({ world }) =>
      publishComponent(
        world,
        TOAST,
        `define(${JSON.stringify(["exports", "react", "react-native", "@expo/vector-icons/Feather", ...names])},
          (exports, React, { Text, View }, Feather, ...modules) => {
            globalThis.delivered = modules.map((module) => Object.keys(module).filter((name) => module[name] !== undefined));
            exports.default = () => React.createElement(View, null,
              React.createElement(Text, null, "Entregado"),
              React.createElement(Feather, { name: "gift", size: 32 }));
          })`,
      ),
  });
  await page.getByText("Entregado").waitFor();
  const found = await page.evaluate(() => (globalThis as unknown as { delivered: string[][] }).delivered);
  for (const [index, file] of Object.values(hubs).entries()) {
    const missing = exportsOf(file).filter((name) => !found[index]?.includes(name));
    assert.deepEqual(missing, [], names[index]);
  }
});

test("a changed component doesn't run, and the app's own stands in", async (t) => {
  const { page } = await openApp(t, {
    prepare: ({ world }) => {
      publishComponent(world, TOAST, 'define(["exports"], () => { globalThis.hasRun = true; })');
      contentFaults(world).tamperedComponents = true;
    },
  });
  await page.waitForFunction(() =>
    (globalThis as unknown as Records).__marvosa?.errors.some(({ message }) => /was refused/.test(message)),
  );
  await page.getByRole("tab", { name: "Favoritos" }).click();
  await page.getByTestId("alert-info").waitFor();
  assert.equal(await page.evaluate(() => "hasRun" in globalThis), false);
});
