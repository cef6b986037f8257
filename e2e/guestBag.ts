import type { Sandbox } from "../sandbox/server.ts";
import type { BasketLine } from "../sandbox/store/types.ts";

/** The bag of a journey's guest: these products lie in it from the start, and `lines` tells what the shop has now. */
export function guestBag(...productIds: string[]) {
  let lines = (): BasketLine[] => [];
  return {
    lines: () => lines(),
    /** For `openApp`. */
    prepare({ world: { sessions, baskets } }: Sandbox) {
      const { openGuest } = sessions;
      sessions.openGuest = (id) => {
        const guest = openGuest(id);
        const items = productIds.map((productId) => ({ productId, quantity: 1 }));
        if (items.length) baskets.addItems(baskets.create(guest.customerId), items);
        lines = () => baskets.of(guest.customerId).flatMap((basket) => basket.lines);
        return guest;
      };
    },
  };
}
