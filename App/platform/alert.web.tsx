/*
 * Keeps the browser's alerts in a queue outside React, so that `alert` can be called from
 * anywhere, and draws the first as a dialog. `change` replaces the queue and wakes the mounted
 * host; closing a question brings up the next.
 */
import { useSyncExternalStore } from "react";
import { AlertDialog, type Question } from "./AlertDialog.web";
import type { AlertHostComponent, ShowAlert } from "./alert.types";

type Waiting = Question & { id: number };

let count = 0;
let waiting: readonly Waiting[] = [];
const watchers = new Set<() => void>();

const change = (questions: readonly Waiting[]) => {
  waiting = questions;
  for (const watcher of watchers) watcher();
};

const watch = (watcher: () => void) => {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
};

export const alert: ShowAlert = (title, message, buttons, options) => {
  // The dialog is told by the handler's presence whether it may be dismissed, so a cancelable
  // alert without one gets an empty function.
  const onDismiss = options?.cancelable ? (options.onDismiss ?? (() => {})) : undefined;
  const shown = buttons?.length ? buttons : [{ text: "OK" }];
  change([...waiting, { id: ++count, title, message, buttons: shown, onDismiss }]);
};

export const AlertHost: AlertHostComponent = () => {
  // The snapshot is the first question, not the queue: one added behind it leaves the host as it
  // is.
  const question = useSyncExternalStore(watch, () => waiting[0]);
  if (!question) return null;
  const close = () => change(waiting.filter((other) => other !== question));
  // A new key gives each question a fresh dialog, even when two with the same words follow each
  // other.
  return <AlertDialog key={question.id} question={question} onClose={close} />;
};
