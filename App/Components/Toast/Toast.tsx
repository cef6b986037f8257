/*
 * Mounts the place where toasts are drawn, with the local looks as fallback for the remote
 * component.
 */
import { showEarlyToast } from "@lib/ToastHelper";
import { useEffect } from "react";
import ToastService from "react-native-toast-message";
import { RemoteComponent } from "../RemoteComponent/RemoteComponent";
import { picturesAhead, toastLooks } from "./toastLooks";

/** Draws what `ToastHelper` says, over every screen. */
export default function Toast() {
  // The empty list hands over a waiting message once per mount, not at each render.
  useEffect(showEarlyToast, []);
  return (
    <>
      {picturesAhead}
      <RemoteComponent path="Components/DesignSystem/Toast" fallback={<ToastService config={toastLooks} />} />
    </>
  );
}
