import { askForRemoteConfig } from "@config/remoteConfig";
import { askForContent } from "@domain/content/askForContent";
import { updateRemoteLocales } from "@domain/content/updateRemoteLocales";
import { AsyncStorageKeys, setAsyncStorageItem, storage } from "@storage";
import { useEffect, useState } from "react";
import { prepareEnvironment } from "./prepareEnvironment";

/** A launch that comes later asks for itself. */
const LAST_FOR = 60_000;

let ahead: { time: number; answers: Promise<unknown> } | undefined;

/** What the first screen waits for is on its way while the rest of the app still loads. */
export function askAhead() {
  askForRemoteConfig();
  ahead = ask();
}

const ask = () => ({
  time: Date.now(),
  answers: Promise.all([prepareTexts(), prepareEnvironment(askForContent).catch(() => {})]),
});

function prepareTexts() {
  if (!storage.contains(AsyncStorageKeys.isGuest)) setAsyncStorageItem(AsyncStorageKeys.isGuest, true);
  return new Promise<void>((onFinished) => updateRemoteLocales({ onFinished }));
}

/** True once all of it is here: the first screen is then drawn in one go. */
export function useAnswersAhead() {
  const [areHere, setAreHere] = useState(false);
  useEffect(() => {
    // Android can open the app anew in the same run, and begin one for a push long before it is opened.
    if (!ahead || Date.now() - ahead.time > LAST_FOR) ahead = ask();
    void ahead.answers.then(() => setAreHere(true));
  }, []);
  return areHere;
}
