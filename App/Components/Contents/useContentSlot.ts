import type { ContentSlotSchedule } from "@domain/content";
import { useAppDispatch, useAppSelector } from "@legacyState/hooks";
import { NonPersistentSelectors, setHomeContentSlotHiddenAt } from "@legacyState/nonPersistent";
import { spendTap } from "@platform/secondTap";
import { useAppetize } from "@storage";
import { useEffect, useState } from "react";

/** A script timer that is set for longer fires at once. */
const LONGEST_TIMER = 2 ** 31 - 1;

/** A missing or unreadable date makes its comparison false, and the slot stay hidden. */
function isShown(schedule: ContentSlotSchedule | null, hiddenAt: number | undefined, now = Date.now()) {
  const { startDate = "", endDate = "", hiddenTimeInSeconds = Number.NaN } = schedule ?? {};
  if (!(now > Date.parse(startDate) && now < Date.parse(endDate))) return false;
  return hiddenAt === undefined || Math.trunc((now - hiddenAt) / 1000) > hiddenTimeInSeconds;
}

/** Whether a screen shows its content slot. Closed on one screen, it hides on all of them for a while. */
export function useContentSlot(schedule: ContentSlotSchedule | null) {
  const dispatch = useAppDispatch();
  const hiddenAt = useAppSelector(NonPersistentSelectors.getHomeContentSlotHiddenAt);
  const [isVisible, setVisible] = useState(false);

  const [preview] = useAppetize();
  const launch = preview?.timeOverride;

  // As text: each answer of the content server makes a new object.
  const text = JSON.stringify(schedule);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new day counts as a launch
  useEffect(() => setVisible(isShown(JSON.parse(text), hiddenAt)), [text, hiddenAt, launch]);

  function handleCloseContentSlot() {
    spendTap();
    setVisible(false);
    dispatch(setHomeContentSlotHiddenAt(Date.now()));
    const delay = (schedule?.hiddenTimeInSeconds ?? 0) * 1000;
    // It runs on when the screen goes: the other screens wait for it too.
    if (delay > 0 && delay <= LONGEST_TIMER) {
      setTimeout(() => dispatch(setHomeContentSlotHiddenAt(undefined)), delay);
    }
  }

  return { isVisible, handleCloseContentSlot };
}
