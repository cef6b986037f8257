/*
 * Joins a visibility flag to one timer: `show` sets the flag, and `hideLater`, which it calls,
 * restarts the timer that clears it.
 */
import { useEffect, useRef, useState } from "react";

type Options = { timeout: number; onShow?: () => void; onHide?: () => void };

/** Controls that leave by themselves, some time after they were last used. */
export function useControls({ timeout, onShow, onHide }: Options) {
  const [areVisible, setVisible] = useState(true);
  const countdown = useRef<ReturnType<typeof setTimeout>>(undefined);
  // No timer outlives the component.
  useEffect(() => () => clearTimeout(countdown.current), []);

  const hideLater = () => {
    onHide?.();
    // Else an earlier countdown would hide them too soon.
    clearTimeout(countdown.current);
    countdown.current = setTimeout(() => setVisible(false), timeout);
  };
  const show = () => {
    onShow?.();
    setVisible(true);
    hideLater();
  };
  return { areVisible, show, hideLater };
}
