import { useEffect, useEffectEvent } from "react";
import { WelcomeScreen } from "../screens/Welcome/WelcomeScreen";

/** The root of all screens; `onReady` runs once they can be seen. */
export function AppNavigation({ onReady }: { onReady: () => void }) {
  const ready = useEffectEvent(onReady);
  useEffect(() => ready(), []);
  return <WelcomeScreen />;
}
