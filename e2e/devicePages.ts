/*
 * Opens throttled phone-sized pages through the browser's own protocol session instead of
 * Playwright's page objects. Commands travel wrapped in messages to a page's target, and their
 * replies come back over the one shared session, to be matched by number. The pages share one
 * browser context, and with it cookies and cache.
 */
import type { Browser } from "playwright-core";
import { slowNetwork } from "./openApp.ts";

export type Device = { slowdown: number; hasSlowNetwork?: boolean };

type Reply = { id?: number; result?: { result?: { value?: unknown }; exceptionDetails?: { text: string } } };

/**
 * Pages that nobody debugs, for measuring. Where somebody does, the first request of a script makes the browser read
 * all of it once more, to tell where the request comes from: half a second on a slow phone.
 */
export async function devicePages(browser: Browser, { slowdown, hasSlowNetwork }: Device) {
  const session = await browser.newBrowserCDPSession();
  const { browserContextId } = await session.send("Target.createBrowserContext");

  return async (address: string) => {
    const { targetId } = await session.send("Target.createTarget", { url: "about:blank", browserContextId });
    const { sessionId } = await session.send("Target.attachToTarget", { targetId });
    let count = 0;
    const waiting = new Map<number, (reply: Reply) => void>();
    session.on("Target.receivedMessageFromTarget", (event) => {
      // The session hears the messages of all the pages opened here, so those of the others are
      // passed over.
      if (event.sessionId !== sessionId) return;
      const reply: Reply = JSON.parse(event.message);
      // Events carry no id. The numbers start at 1, so a reply's id is never taken for a missing
      // one.
      if (reply.id) waiting.get(reply.id)?.(reply);
    });
    const send = async (method: string, params: object = {}) => {
      const id = ++count;
      // The resolver is stored before the command is sent, so a quick reply finds it waiting.
      const reply = new Promise<Reply>((resolve) => waiting.set(id, resolve));
      await session.send("Target.sendMessageToTarget", {
        sessionId,
        message: JSON.stringify({ id, method, params }),
      });
      return (await reply).result;
    };

    await send("Emulation.setDeviceMetricsOverride", {
      width: 390,
      height: 844,
      deviceScaleFactor: 2,
      mobile: true,
    });
    // The limits are set on the blank page, so they already hold when the address starts to load.
    await send("Emulation.setCPUThrottlingRate", { rate: slowdown });
    if (hasSlowNetwork) {
      await send("Network.enable");
      await send("Network.emulateNetworkConditions", slowNetwork);
    }
    await send("Page.navigate", { url: address });

    return {
      async evaluate<Value, Argument>(run: (argument: Argument) => Promise<Value>, argument: Argument) {
        // The function is sent as text: it can't use variables from around it, and its argument
        // must survive JSON.
        const expression = `(${run})(${JSON.stringify(argument)})`;
        const reply = await send("Runtime.evaluate", { expression, awaitPromise: true, returnByValue: true });
        if (reply?.exceptionDetails) throw new Error(reply.exceptionDetails.text);
        return reply?.result?.value as Value;
      },
      close: () => session.send("Target.closeTarget", { targetId }),
    };
  };
}
