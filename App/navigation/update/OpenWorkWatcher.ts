import { openWork } from "@platform/openWork";
import type { NavigationState, PartialState } from "@react-navigation/native";
import { placeOf } from "@routes/places";
import { useEffect } from "react";
import { useRootState } from "../session/useRootState";

const holdsWork = ({ routes }: NavigationState | PartialState<NavigationState>): boolean =>
  routes.some(({ name, state }) => placeOf(name)?.holdsWork || (!!state && holdsWork(state)));

/**
 * Stands beside the screens and goes with them, so that nothing is held open when an error has taken them away. A
 * half-filled form counts below another screen and in another tab too: it is still there on the way back.
 */
export function OpenWorkWatcher() {
  const state = useRootState();
  const isOpen = !!state && holdsWork(state);
  useEffect(() => (isOpen ? openWork.begin() : undefined), [isOpen]);
  return null;
}
