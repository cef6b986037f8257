import type { TestContext } from "node:test";
import { openApp } from "./openApp.ts";
import { PASSWORD } from "./signIn.ts";

/** Opens the card summary for Ana, who has signed in to the card section. */
export async function openCardSection(t: TestContext, options: Parameters<typeof openApp>[1] = {}) {
  const app = await openApp(t, {
    ...options,
    prepare(sandbox) {
      const { sessions } = sandbox.world;
      const { openGuest, login } = sessions;
      sessions.openGuest = (id) => login("ana@marvosa.test", PASSWORD, id) ?? openGuest(id);
      options.prepare?.(sandbox);
    },
  });
  await app.page.waitForFunction(() => localStorage.getItem("mmkv.default\\user-id"));
  await app.page.evaluate(() => {
    localStorage.setItem("mmkv.default\\is-guest", "false");
    localStorage.setItem("mmkv.default\\credit-logged-in", "true");
  });
  await app.page.goto(`${app.origin}/credit/resume`);
  return app;
}
