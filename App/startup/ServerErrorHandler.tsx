import { serverErrorEventEmitter } from "@lib/serverErrorEventEmitter";
import { type PropsWithChildren, useEffect } from "react";

/** Screens show their own failures; this is where one for the whole app would be shown. */
function handleServerError() {}

export function ServerErrorHandler({ children }: PropsWithChildren) {
  useEffect(() => {
    serverErrorEventEmitter.on("INTERNAL_SERVER_ERROR", handleServerError);
    return () => serverErrorEventEmitter.off("INTERNAL_SERVER_ERROR", handleServerError);
  }, []);
  return children;
}
