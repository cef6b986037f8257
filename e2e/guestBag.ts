import type { Sandbox } from "../sandbox/server.ts";
import type { Basket } from "../sandbox/store/types.ts";

/** The bag of a journey's guest: these products lie in it from the start, and the rest tells what the shop has now. */
export function guestBag(...productIds: string[]) {
  let bags = (): Basket[] => [];
  return {
    lines: () => bags().flatMap(({ lines }) => lines),
    coupons: () => bags().flatMap(({ coupons }) => coupons.map(({ code }) => code)),
    /** For `openApp`. */
    prepare({ world: { sessions, baskets } }: Sandbox) {
      const { openGuest } = sessions;
      sessions.openGuest = (id) => {
        const guest = openGuest(id);
        const items = productIds.map((productId) => ({ productId, quantity: 1 }));
        if (items.length) baskets.addItems(baskets.create(guest.customerId), items);
        bags = () => baskets.of(guest.customerId);
        return guest;
      };
    },
  };
}
