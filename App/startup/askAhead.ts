import { askForRemoteConfig } from "@config/remoteConfig";
import { askForContent } from "@domain/content/askForContent";
import { updateRemoteLocales } from "@domain/content/updateRemoteLocales";
import { AsyncStorageKeys, setAsyncStorageItem, storage } from "@storage";
import { useEffect, useState } from "react";
import { prepareEnvironment } from "./prepareEnvironment";

let answers: Promise<unknown> | undefined;

/** What the first screen waits for is on its way while the rest of the app still loads. */
export function askAhead() {
  askForRemoteConfig();
  answers = ask();
}

const ask = () => Promise.all([prepareTexts(), prepareEnvironment(askForContent).catch(() => {})]);

function prepareTexts() {
  if (!storage.contains(AsyncStorageKeys.isGuest)) setAsyncStorageItem(AsyncStorageKeys.isGuest, true);
  return new Promise<void>((onFinished) => updateRemoteLocales({ onFinished }));
}

/** True once all of it is here: the first screen is then drawn in one go. */
export function useAnswersAhead() {
  const [areHere, setAreHere] = useState(false);
  useEffect(() => {
    answers ??= ask();
    void answers.then(() => setAreHere(true));
  }, []);
  return areHere;
}
