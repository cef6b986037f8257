import { Hono } from "hono";
import type { CardPayment, World } from "../store/types.ts";

/** The debit card's bank. It hears from its own page how a challenge ended, before the app does. */
export function bankServer(world: World) {
  return new Hono().post("/challenges/:id/:outcome{approved|declined}", ({ req, body }) => {
    const { id, outcome } = req.param();
    const payment = [...world.cards.payments.values()].find(({ challengeId }) => challengeId === id);
    if (payment?.challenge !== "pending") return body(null, 404);
    payment.challenge = outcome as CardPayment["challenge"];
    return body(null, 204);
  });
}

/**
 * Markup for the body of a page of the app's own, which may have no address: so the outcome goes to the bank
 * as a request that needs no permission from it, and to the app as a message in the same window.
 */
export function challengePage(origin: string, { amount, challengeId }: CardPayment, lastDigits: string) {
  const pesos = amount.toLocaleString("es-MX", { style: "currency", currency: "MXN" });
  return `<style>
  .bank { font: 16px/1.5 system-ui, sans-serif; color: #1f2a37; max-width: 24rem; margin: 0 auto; padding: 24px 16px }
  .bank header { display: flex; align-items: center; gap: 10px; font-weight: 600; padding-bottom: 16px; border-bottom: 1px solid #e5e7eb }
  .bank header i { width: 28px; height: 28px; border-radius: 8px; background: linear-gradient(135deg, #0f766e, #34d399) }
  .bank h1 { font-size: 20px; line-height: 1.3; margin: 24px 0 8px }
  .bank dl { display: grid; grid-template-columns: auto auto; gap: 8px; margin: 24px 0; padding: 16px; border-radius: 12px; background: #f3f4f6 }
  .bank dt { color: #6b7280 } .bank dd { margin: 0; text-align: right; font-weight: 600 }
  .bank button { width: 100%; min-height: 48px; margin-top: 12px; border-radius: 10px; border: 1px solid #0f766e; font: inherit; font-weight: 600; color: #0f766e; background: #fff }
  .bank button.main { color: #fff; background: #0f766e }
  .bank button:disabled { opacity: .5 }
</style>
<main class="bank">
  <header><i></i>Banco Alameda</header>
  <h1>¿Autorizas este pago?</h1>
  <p>Confirma que eres tú quien hace esta compra con tu tarjeta de débito.</p>
  <dl><dt>Comercio</dt><dd>Marvosa</dd><dt>Importe</dt><dd>${pesos}</dd><dt>Tarjeta</dt><dd>•••• ${lastDigits}</dd></dl>
  <button class="main" data-outcome="approved" disabled>Autorizar pago</button>
  <button data-outcome="declined" disabled>Rechazar</button>
</main>
<script>
  const answers = { approved: { result: "SUCCESS" }, declined: { message: "PAY_ERR_010" } };
  const buttons = document.querySelectorAll(".bank button");
  const disable = (isDisabled) => buttons.forEach((button) => { button.disabled = isDisabled; });
  for (const button of buttons) button.onclick = async () => {
    disable(true);
    const { outcome } = button.dataset;
    await fetch("${origin}/bank/challenges/${challengeId}/" + outcome, { method: "POST", mode: "no-cors" }).catch(() => {});
    window.postMessage(JSON.stringify(answers[outcome]), "*");
  };
  disable(false);
</script>`;
}
