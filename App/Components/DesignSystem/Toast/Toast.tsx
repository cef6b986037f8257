import ToastService from "react-native-toast-message";
import { toastLooks } from "./toastLooks";

/** Draws what `ToastHelper` says, over every screen. */
export default function Toast() {
  return <ToastService config={toastLooks} />;
}
