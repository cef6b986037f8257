import { afterScreens } from "./afterScreens";

/**
 * For `UNSTABLE_router` of every stack: `navigate` goes back to a screen that is below already, and pushes
 * only one that isn't. The library alone would push a second copy.
 */
// biome-ignore lint/suspicious/noExplicitAny: the library doesn't export the types of its routers
export const backOrPush = (original: any) => {
  const router = afterScreens(original);
  return {
    // biome-ignore lint/suspicious/noExplicitAny: as above
    getStateForAction(state: any, action: any, options: any) {
      if (action.type !== "NAVIGATE") return router.getStateForAction(state, action, options);
      const { pop = true, merge = !action.payload.params } = action.payload;
      return router.getStateForAction(
        state,
        { ...action, payload: { ...action.payload, pop, merge } },
        options,
      );
    },
  };
};
