import { screens } from "./screens";

type Screens = typeof screens;

/** For `getComponent`. */
export const screen = <Name extends keyof Screens>(name: Name): NoInfer<Screens[Name]> => screens[name];

/** In a browser the other screens arrive after home: nothing may lead to one before. */
export const areScreensHere = () => true;
export const loadScreens = async () => {};
export const loadScreensAhead = loadScreens;
