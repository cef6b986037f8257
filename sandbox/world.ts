import { createBaskets } from "./store/baskets.ts";
import { createCards } from "./store/cards.ts";
import { createCatalogue } from "./store/catalogue/index.ts";
import { createClock } from "./store/clock.ts";
import { createOrders } from "./store/orders.ts";
import { createPeople } from "./store/people.ts";
import { createPlaces } from "./store/places.ts";
import { createPush } from "./store/push.ts";
import { createSessions } from "./store/sessions.ts";
import type { World } from "./store/types.ts";
import { createWishlists } from "./store/wishlists.ts";

/** Each part gets the world itself and reads its neighbours from it when it is asked, not when it is made. */
export function createWorld(origin: string): World {
  const world = { origin, clock: createClock(), remoteConfig: new Map(), screens: new Map() } as World;
  fill(world);
  return world;
}

/** Everything as on the first day, in place, so that the servers keep their reference. */
export function resetWorld(world: World) {
  world.clock.reset();
  world.remoteConfig.clear();
  world.screens.clear();
  fill(world);
}

function fill(world: World) {
  world.catalogue = createCatalogue(world);
  world.people = createPeople(world);
  world.sessions = createSessions(world);
  world.baskets = createBaskets(world);
  world.orders = createOrders(world);
  world.wishlists = createWishlists(world);
  world.cards = createCards(world);
  world.places = createPlaces(world);
  world.push = createPush(world);
}
