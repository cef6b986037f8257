/*
 * Pays a store card through the bank's page in a frame and checks both the screen and the shop's
 * own records. The payment moves from amount to security code, review, bank and charge, and each
 * test disturbs it at a different point: a refusal, a payment made elsewhere, a lost answer, or a
 * page closed midway. Each amount follows from a starting balance of $18,450.75, so a charge that
 * is missing or made twice shows in the figures.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Request } from "playwright-core";
import { answerBank, askBank, openCardSection } from "./cardSection.ts";

test("a card is paid: the bank refuses first, then agrees, and the summary shows the new balance", async (t) => {
  const { page, sandbox } = await openCardSection(t, { expectedErrors: /frame-ancestors/ });
  const proceed = page.getByRole("button", { name: "Continuar" });
  const pay = page.getByRole("button", { name: "Pagar Tarjeta Marvosa" });

  await page.getByText("Pagar", { exact: true }).click();
  await page.getByText("•••• 4417").click();
  await page.getByText("Otra cantidad").click();
  await page.getByRole("textbox", { name: "Otra cantidad" }).fill("1450.75");
  await proceed.click();
  await page.getByLabel("CVV / CVC").fill("123");
  await proceed.dblclick();
  await pay.waitFor();

  // The debit card can still be changed at the review, but the other card's security code has to
  // be entered anew.
  await page.getByRole("button", { name: "Tarjeta *4417" }).click();
  await page.getByText("•••• 8834").click();
  await page.getByLabel("CVV / CVC").fill("456");
  await proceed.click();
  await pay.click();
  await answerBank(page, "Rechazar");
  await page.getByText("Tu banco no autorizó el pago. (PAY010)").waitFor();
  // After the refusal the review is still there to pay from. The double click must lead to one
  // charge only.
  await pay.dblclick();
  await answerBank(page, "Autorizar pago");

  await page.getByRole("heading", { name: "Pago correcto" }).and(page.locator(":focus")).waitFor();
  assert.equal(new URL(page.url()).search, "");
  // 18,450.75 less 1,450.75 is 17,000; a second charge would have left 15,549.25.
  assert.equal(sandbox.world.cards.byNumber("6048310052764417")?.balance, 17_000);
  await page.getByText("Hecho").click();
  await page.getByText("$17,000.00", { exact: true }).first().waitFor();
});

test("what was paid elsewhere after the review isn't charged: the new amounts are there to choose from", async (t) => {
  const { page, sandbox } = await openCardSection(t, { expectedErrors: /frame-ancestors/ });
  const { cards } = sandbox.world;
  const card = cards.byNumber("6048310052764417");
  assert(card);
  const proceed = page.getByRole("button", { name: "Continuar" });
  const pay = page.getByRole("button", { name: "Pagar Tarjeta Marvosa" });
  const changed = page.getByRole("alert").filter({ hasText: "El importe que elegiste cambió" });
  const chosen = page.getByRole("radio", { checked: true });
  const review = async () => {
    await proceed.click();
    await page.getByLabel("CVV / CVC").fill("123");
    await proceed.click();
    await pay.waitFor();
  };

  await page.getByText("Pagar", { exact: true }).click();
  await page.getByText("•••• 4417").click();
  // Each round pays directly at the shop once the review is open, so the reviewed amount is out of
  // date when it is confirmed. The balance falls to 17,000 and then to 8,575.55.
  for (const { amount, paid } of [
    { amount: "Pago mínimo", paid: 1450.75 },
    { amount: "Pago para no generar intereses", paid: 8424.45 },
  ]) {
    await page.getByText(amount, { exact: true }).click();
    await review();
    cards.pay(card, paid);
    // Holds the next reading of the cards back for a second, long enough for the processing
    // message to be seen.
    sandbox.faults.add({ service: "graphql", only: "GetMarvosaCards", delay: 1000, times: 1 });
    await pay.dblclick();
    await page.getByText("Estamos procesando tu pago").waitFor();
    await changed.waitFor();
    // These two amounts lose their selection, so nothing can be paid until the holder chooses
    // again.
    assert.equal(await chosen.count(), 0);
    assert(await proceed.isDisabled());
  }

  await page.getByText("$8,575.55").last().click();
  await review();
  assert.equal(await changed.count(), 0);
  await pay.click();
  await page.frameLocator("iframe").getByRole("button", { name: "Autorizar pago" }).waitFor();
  // This time the balance changes while the bank's question is already open, so the check has to
  // come after its answer too.
  cards.pay(card, 1000);
  await answerBank(page, "Autorizar pago");
  await changed.waitFor();
  // The full balance stays selected and takes on the new figure: 8,575.55 less 1,000.
  assert.match(await chosen.innerText(), /Importe total\s+\$7,575.55/);
  await review();
  await pay.click();
  await answerBank(page, "Autorizar pago");
  await page.getByRole("heading", { name: "Pago correcto" }).waitFor();
  // Newest first: the three payments made elsewhere and the last one from the page. The amounts
  // that had gone out of date were never charged.
  assert.deepEqual(
    card.transactions.slice(0, 4).map(({ amount }) => amount),
    [7575.55, 1000, 8424.45, 1450.75],
  );
});

test("when the new balance can't be read after a charge, the old one is no longer shown", async (t) => {
  const { page, sandbox } = await openCardSection(t, {
    expectedErrors: /frame-ancestors|ERR_FAILED|CORS policy|status of 5/,
  });
  const missing = page.getByRole("alert").filter({ hasText: "Tuvimos un problema" });
  const vanta = page.getByText("•••• 4417");
  await askBank(page);
  // Added after askBank, which needs the cards to load normally.
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCards", status: 500 });
  // The charge goes through and only its answer is lost: the balance read at the end is 17,000.
  sandbox.faults.add({ service: "graphql", only: "ApplyDebitCardPayment", lose: true });
  await answerBank(page, "Autorizar pago");
  await page.getByText("No sabemos si tu pago se realizó").waitFor();
  await page.getByRole("button", { name: "OK" }).click();
  await missing.waitFor();
  assert.equal(await vanta.count(), 0);

  sandbox.faults.clear();
  await page.getByRole("button", { name: "Reintentar" }).click();
  await vanta.click();
  await page.getByText("$17,000.00").last().waitFor();
});

test("who closes the page during a charge is asked before, and told by another one that its end is unknown", async (t) => {
  const { page, origin, openTab } = await openCardSection(t, { expectedErrors: /frame-ancestors/ });
  const unknown = "No sabemos si tu pago se realizó";
  await askBank(page);
  const isCharge = (request: Request) => request.postData()?.includes("ApplyDebitCardPayment") ?? false;
  const charged = page.waitForRequest(isCharge);
  // A handler that returns without continuing leaves the request hanging, so the charge never ends
  // for this page. Other requests pass.
  await page.route("**", (route) => (isCharge(route.request()) ? undefined : route.continue())); // no answer
  await answerBank(page, "Autorizar pago");
  await charged;
  const tab = await openTab();
  await tab.getByText("BUSCAR").first().waitFor();
  // As long as the paying page is open, the other tab must not raise the alarm.
  assert.equal(await tab.getByText(unknown).count(), 0);

  const asked = page.waitForEvent("dialog");
  // Not awaited here: the navigation is held up by the question, so waiting for it before
  // accepting would never end.
  const left = page.goto("about:blank");
  const question = await asked;
  assert.equal(question.type(), "beforeunload");
  await question.accept();
  await left;

  await tab.getByText(unknown).waitFor();
  await tab.getByRole("button", { name: "OK" }).click();
  await page.goto(`${origin}/credit/resume`);
  await page.getByText("Saldo utilizado").first().waitFor();
  // Once acknowledged in one tab, the message must not come back in another page.
  assert.equal(await page.getByText(unknown).count(), 0);
});
