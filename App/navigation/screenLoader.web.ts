import { startsAtHome } from "@lib/links/startsAtHome";
import { laterScript } from "@platform/laterScript";

type Script = typeof import("./screens");
type Screens = Script["screens"];

const script = laterScript(() => import("./screens"));
let screens: Screens | undefined;

const keep = (arrived: Script) => {
  screens = arrived.screens;
};
export const loadScreens = () => script.load().then(keep);
export const loadScreensAhead = () => script.loadAhead().then(keep);

export const areScreensHere = () => !!screens;

export const screen = <Name extends keyof Screens>(name: Name) =>
  (() => (screens?.[name] as (() => unknown) | undefined)?.()) as unknown as NoInfer<Screens[Name]>;

// A link needs them at once: as soon as the app's own script has run. `useBrowserLinks` tells when that fails.
if (!startsAtHome()) {
  Promise.resolve()
    .then(loadScreens)
    .catch(() => {});
}
