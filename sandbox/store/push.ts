/*
 * Keeps the message list of a world and passes new messages on to whoever listens. Sample messages
 * and sent ones go through the same stamping, which adds the id, the time and the style. The list
 * and the id count start afresh with each `createPush`, whereas the listeners hang on the world
 * object and carry over when the same object is passed again.
 */
import type { Push, PushMessage, World } from "./types.ts";

type Listener = (message: PushMessage) => void;

/** Kept through a reset: the apps that listen are still there. */
const listenersOf = new WeakMap<World, Set<Listener>>();

const HOUR = 3_600_000;

/** A message is a bare document too, in the type of the shop. */
const style = (origin: string) =>
  `<style>@import "${origin}/storefront/fonts.css";body{font-family:Montserrat,sans-serif}h1{font-size:22px;font-weight:500}</style>`;

const first: { hoursAgo: number; message: Omit<PushMessage, "id" | "sentAt"> }[] = [
  {
    hoursAgo: 3,
    message: {
      title: "Tu estado de cuenta está listo",
      body: "Consulta tus movimientos y la fecha límite de pago.",
      deepLink: "com.qzv.plenora://credit/resume",
      html: "<h1>Tu estado de cuenta está listo</h1><p>Ya puedes consultar los movimientos de tu tarjeta y la fecha límite de pago en la sección Mi Tarjeta.</p><p><a href='com.qzv.plenora://credit/resume'>Ver mi tarjeta</a></p>",
    },
  },
  {
    hoursAgo: 50,
    message: {
      title: "Doble de puntos este fin de semana",
      body: "En moda, calzado y hogar al pagar con tu Tarjeta Marvosa.",
      html: "<h1>Doble de puntos</h1><p>Del viernes al domingo, tus compras en moda, calzado y hogar suman el doble de puntos al pagar con tu Tarjeta Marvosa.</p>",
    },
  },
  {
    hoursAgo: 24 * 12,
    message: {
      title: "Te damos la bienvenida",
      body: "Descubre todo lo que puedes hacer desde la app.",
      html: "<h1>Te damos la bienvenida</h1><p>Compra, encuentra tu tienda más cercana y lleva el control de tu tarjeta desde un solo lugar.</p><p><a href='uairship://close'>Entendido</a></p>",
    },
  },
];

/**
 * Stamps the samples at once, so the world's `origin` and `clock` must be in place before the
 * call.
 */
export function createPush(world: World): Push {
  const listeners = listenersOf.get(world) ?? new Set<Listener>();
  listenersOf.set(world, listeners);

  // The samples take message-1 to message-3, newest first; the first one sent after them is
  // message-4.
  let count = 0;
  const stamped = (message: Omit<PushMessage, "id" | "sentAt">, hoursAgo = 0): PushMessage => ({
    ...message,
    html: message.html && style(world.origin) + message.html,
    id: `message-${++count}`,
    sentAt: new Date(world.clock.now().getTime() - hoursAgo * HOUR).toISOString(),
  });
  const messages = first.map(({ message, hoursAgo }) => stamped(message, hoursAgo));

  return {
    messages,
    send(message) {
      const sent = stamped(message);
      // Goes in front, which keeps the newest first, and before the listeners run, so that one
      // reading the list already finds it.
      messages.unshift(sent);
      for (const listener of listeners) listener(sent);
      return sent;
    },
    listen(listener) {
      // A set holds the same function only once, so adding it twice doesn't deliver twice.
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
