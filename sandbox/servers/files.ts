import { Hono } from "hono";
import { createMiddleware } from "hono/factory";
import { statementMonths, statementOf } from "../store/cardStatements.ts";
import type { Session, World } from "../store/types.ts";
import { contractPdf, statementPdf } from "./documents.ts";

/** The statement of this many months before the newest is down: its answer is a web page that looks like success. */
const BROKEN_MONTH = 5;
const pdfType = { "content-type": "application/pdf" };

export const fileServer = {
  statements: (world: World) =>
    new Hono<{ Variables: { session: Session } }>()
      .use(signedIn(world))
      .get("/v1/:card/:month", (context) => {
        const { card: id, month } = context.req.param();
        const card = world.cards.get(id, context.var.session.customerId);
        const months = card ? statementMonths(card, world.clock.now()) : [];
        if (!card || !months.includes(month))
          return context.json({ message: "There is no such statement." }, 404);
        if (months.indexOf(month) === BROKEN_MONTH) {
          return context.html(
            '<!doctype html><html lang="es"><title>Marvosa</title><h1>Volvemos pronto</h1></html>',
          );
        }
        return context.body(statementPdf(card, statementOf(card, month)), 200, pdfType);
      }),

  /** Lies on an outside file store: the token in its address opens it, not the shop's session. */
  contract: () =>
    new Hono().get("/contract.pdf", (context) =>
      context.req.query("token")
        ? context.body(contractPdf(), 200, pdfType)
        : context.json({ error: { code: 403, message: "Permission denied." } }, 403),
    ),
};

const signedIn = (world: World) =>
  createMiddleware<{ Variables: { session: Session } }>(async (context, next) => {
    const session = world.sessions.of(context.req.header("authorization"));
    if (!session) return context.json({ message: "The access token is missing or has expired." }, 401);
    context.set("session", session);
    await next();
  });
