import { Alert, type AlertButton, AppState } from "react-native";
import type { AlertHostComponent, ShowAlert } from "./alert.types";

let waiting: Parameters<ShowAlert>[] = [];
let isShown = false;

/** Android has room for one alert: a second takes the first away, and one that comes in the background is lost. */
export const alert: ShowAlert = (...question) => {
  waiting.push(question);
  showNext();
};

function showNext() {
  const [question] = waiting;
  if (isShown || !question || AppState.currentState === "background") return;
  isShown = true;
  const [title, message, buttons, options] = question;

  const free = () => {
    isShown = false;
    showNext();
  };
  const close = (answer?: AlertButton["onPress"]) => () => {
    waiting = waiting.filter((other) => other !== question);
    answer?.();
    free();
  };
  const answering = (buttons?.length ? buttons : [{ text: "OK" }]).map((button) => ({
    ...button,
    onPress: close(button.onPress),
  }));
  // Without the person's doing it goes only with the window it stands in: then it comes again.
  const onDismiss = options?.cancelable ? close(options.onDismiss) : free;
  Alert.alert(title, message, answering, { ...options, onDismiss });
}

AppState.addEventListener("change", showNext);

export const AlertHost: AlertHostComponent = () => null;
