/*
 * Follows shoppers through signing in and registering, in the sheet that opens on the way to
 * paying and on the account page. openSheet puts an article in a guest's bag, presses the pay
 * button and hands back the app with two helpers; the tests then fill in forms by keyboard or by
 * label and check the screen, the sandbox's records or both. Two tests end with isSignedIn, which
 * also checks that the password was left in no place it looks at.
 */
import assert from "node:assert/strict";
import { type TestContext, test } from "node:test";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { guestBag } from "./guestBag.ts";
import { openApp } from "./openApp.ts";
import { PASSWORD, signIn } from "./signIn.ts";
import { describeInTrouble, errorsOf, pressIn } from "./troubles.ts";

/** A guest has something in the bag and wants to pay, so the sheet opens. */
async function openSheet(t: TestContext, expectedErrors?: RegExp) {
  const app = await openApp(t, {
    path: "/bag",
    expectedErrors,
    prepare: guestBag(sampleIds.plain).prepare,
  });
  const { page } = app;
  await page.getByRole("button", { name: "Ir a pagar" }).click();

  return {
    ...app,
    form: (name: string) => page.getByRole("form", { name }),
    async isSignedIn() {
      await page.frameLocator("iframe").getByText("Tu bolsa (1)").waitFor();
      const kept = await page.evaluate(() =>
        JSON.stringify([
          { ...localStorage },
          performance.getEntriesByType("resource").map(({ name }) => name),
          (globalThis as unknown as { __marvosa: object }).__marvosa,
        ]),
      );
      // The encoded form is looked for too, because resource addresses would hold the # of the
      // password as %23.
      assert(!kept.includes(PASSWORD) && !kept.includes(encodeURIComponent(PASSWORD)));
    },
  };
}

test("an open sheet keeps to the screen when the phone is turned", async (t) => {
  const { page, form } = await openSheet(t);
  const email = form("Iniciar sesión").getByLabel("Correo electrónico");
  await email.fill("ana@marvosa.test");
  await page.setViewportSize({ width: 844, height: 390 });
  // A missing title gives undefined, so the wait goes on until the sheet's tabs lie wholly within
  // the 390 pixels of height.
  await page.waitForFunction(() => {
    const title = document.querySelector("[role=dialog] [role=tablist]")?.getBoundingClientRect();
    return title && title.top >= 0 && title.bottom < innerHeight;
  });
  assert.equal(await email.inputValue(), "ana@marvosa.test");
});

test("a guest mistypes the password, loses the network, and is signed in as Ana", async (t) => {
  const { page, form, setOffline, isSignedIn } = await openSheet(t, /ERR_INTERNET_DISCONNECTED/);
  const signIn = form("Iniciar sesión");
  await signIn.getByLabel("Correo electrónico").fill("ana@marvosa.test");
  // Enter in the address field moves on to the password, so the next text is typed there; the
  // second Enter submits.
  await page.keyboard.press("Enter");
  await page.keyboard.type("Marvosa#2026");
  await page.keyboard.press("Enter");
  await page.getByText("El correo o la contraseña no son correctos.").waitFor();
  const password = signIn.getByLabel("Contraseña", { exact: true });
  // Both locators must match one element: the focus has to be back in the password field after the
  // refusal.
  await password.and(page.locator(":focus")).waitFor();

  await setOffline(true);
  await password.fill(PASSWORD);
  await page.keyboard.press("Enter");
  await page.getByText("No pudimos conectarnos.").waitFor();

  await setOffline(false);
  await signIn.getByRole("button", { name: "Iniciar sesión" }).click();
  await isSignedIn();
});

test("a guest creates an account, at first with an address that has one", async (t) => {
  const { page, form, sandbox, isSignedIn } = await openSheet(t, /status of 400/);
  await page.getByRole("tab", { name: "Crear cuenta" }).click();
  const register = form("Crear cuenta");
  await register.getByLabel("Nombre").fill("Elena");
  // Enter leads from field to field: surname, phone, address, its repetition, password. None
  // follows the password, so the form isn't sent before the box is ticked.
  for (const text of ["Ríos", "5512345678", "ana@marvosa.test", "ana@marvosa.test", "NotHers#1"]) {
    await page.keyboard.press("Enter");
    await page.keyboard.type(text);
  }
  await register.getByRole("checkbox", { name: /He leído y acepto/ }).check();
  const create = register.getByRole("button", { name: "CREAR CUENTA" });
  await create.click();
  const refusal = page.getByRole("alert").filter({ hasText: "La cuenta ya existe" });
  await refusal.waitFor();
  await register.getByText("Ya hay una cuenta con este correo.").waitFor();
  // The message must end above the field that has the focus: one at y 40 with height 60 needs a
  // field that starts beyond 100.
  const [message, field] = [await refusal.boundingBox(), await page.locator(":focus").boundingBox()];
  assert(message && field && message.y + message.height < field.y, "the message covers what it speaks of");

  for (const name of ["Correo electrónico", "Confirma tu correo electrónico"]) {
    // Without exact, “Correo electrónico” would match the confirmation's label as well, since
    // labels are compared by part and without case.
    await register.getByLabel(name, { exact: true }).fill("elena@marvosa.test");
  }
  // The refused attempt used another password. isSignedIn searches for PASSWORD, so the accepted
  // one has to use it for that check to mean anything.
  await register.getByLabel("Contraseña", { exact: true }).fill(PASSWORD);
  await create.click();
  await refusal.waitFor({ state: "detached", timeout: 2000 });
  await isSignedIn();
  const person = sandbox.world.people.byEmail("elena@marvosa.test");
  assert.deepEqual([person?.firstName, person?.lastName, person?.phone], ["Elena", "Ríos", "55 1234 5678"]);
});

test("who wants to be remembered finds the address there another day, never the password", async (t) => {
  const { page, origin } = await openApp(t, { path: "/myaccount" });
  const form = page.getByRole("form", { name: "Iniciar sesión" });
  await page.getByTestId("signin-button").click();
  await form.getByRole("checkbox", { name: "Recordarme" }).check();
  await signIn(page);
  await page.getByTestId("signout-button").click();
  await page.getByRole("dialog").getByRole("button", { name: "Cerrar sesión" }).click();
  await page.getByTestId("signin-button").waitFor();

  // Loading the page anew drops what the form held in memory, so what it shows now was kept on the
  // device.
  await page.goto(`${origin}/myaccount`);
  await page.getByTestId("signin-button").click();
  await form.getByRole("checkbox", { name: "Recordarme", checked: true }).waitFor();
  assert.equal(await form.getByLabel("Correo electrónico").inputValue(), "ana@marvosa.test");
  assert.equal(await form.getByLabel("Contraseña", { exact: true }).inputValue(), "");
});

describeInTrouble("a guest's bag joins the one that Bruno has saved", async (t, trouble) => {
  const app = await openSheet(t, errorsOf(trouble));
  const { page, form, sandbox } = app;
  const signIn = form("Iniciar sesión");
  await signIn.getByLabel("Correo electrónico").fill("bruno@marvosa.test");
  await signIn.getByLabel("Contraseña", { exact: true }).fill(PASSWORD);
  await pressIn(app, trouble)(
    signIn.getByRole("button", { name: "Iniciar sesión" }),
    page.frameLocator("iframe").getByText("Tu bolsa (4)"),
    "Error al iniciar sesión",
  );
  const bags = sandbox.world.baskets
    .of("abBruno0002")
    .map(({ lines }) => lines.map(({ quantity }) => quantity));
  // One bag with three lines, and 1 + 1 + 2 = 4 as in the frame's title; a second bag or an
  // article added twice would fail here.
  assert.deepEqual(bags, [[1, 1, 2]]);

  await page.getByRole("button", { name: "Atrás" }).last().click();
  await page.getByText("4 artículos").waitFor();
});
