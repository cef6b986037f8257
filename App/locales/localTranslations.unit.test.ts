import { readdirSync, readFileSync } from "node:fs";
import { localTranslations } from "./localTranslations";

const en: Record<string, string> = localTranslations.resources.en;
const es: Record<string, string> = localTranslations.resources.es;
const keys = new Set([...Object.keys(en), ...Object.keys(es)]);

function sources() {
  const names = readdirSync("App", { recursive: true, encoding: "utf8" });
  return names.filter((name) => /(?<!\.test|\.generated|\.d)\.tsx?$/.test(name));
}

test("every key that the app asks for has a text", () => {
  const groups = new Set([...keys].filter((key) => key.includes(".")).map((key) => key.split(".")[0]));
  const isKnown = (key: string) => keys.has(key) || keys.has(`${key}_other`);
  const missing = sources().flatMap((name) => {
    const code = readFileSync(`App/${name}`, "utf8");
    const asked = [...code.matchAll(/(?:\bt\(\s*|i18nKey=\{?)"([^"]+)"/g)].map(([, key = ""]) => key);
    // Menus and tables hold keys that are translated where they are shown.
    const held = [...code.matchAll(/"([\w$]+)((?:\.\w+)+)"/g)]
      .filter(([, group]) => groups.has(group ?? ""))
      .map(([, group, rest]) => `${group}${rest}`);
    return [...asked, ...held].filter((key) => !isKnown(key)).map((key) => `${name}: ${key}`);
  });
  expect(missing).toEqual([]);
});

test("both languages fill in the same values", () => {
  const values = (text = "") => (text.match(/\{\{.+?\}\}/g) ?? []).sort();
  const shared = Object.keys(en).filter((key) => key in es);
  expect(shared.filter((key) => `${values(en[key])}` !== `${values(es[key])}`)).toEqual([]);
});
