/*
 * Each method passes its texts and buttons to the platform's alert from a timer, so the call
 * returns at once and gives its caller no handle to cancel it.
 */
import { alert } from "@platform/alert";

type Action = () => void;

/** Alerts for delivered components. They wait, so that a sheet or screen can close first. */
const AlertCustom = {
  AlertConfirm(title: string, message: string, buttonText: string, onPress: Action) {
    // This one waits twice as long as the other two, 1000 ms against 500.
    setTimeout(() => alert(title, message, [{ text: buttonText, onPress }]), 1000);
  },
  AlertDefault(title: string, message: string, buttonText: string) {
    setTimeout(() => alert(title, message, [{ text: buttonText }]), 500);
  },
  AlertOptionConfirm(
    title: string,
    message: string,
    firstText: string,
    secondText: string,
    onFirst: Action,
    onSecond: Action,
  ) {
    const buttons = [
      { text: firstText, onPress: onFirst },
      { text: secondText, onPress: onSecond },
    ];
    setTimeout(() => alert(title, message, buttons), 500);
  },
};

export default AlertCustom;
