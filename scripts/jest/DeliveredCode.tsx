import { getComponent } from "@domain/content/remoteComponents";
import { RemoteProvider } from "@remote/runtime/RemoteProvider";
import type { PropsWithChildren } from "react";
import { dependenciesMap } from "../../App/startup/delivered/dependenciesMap";

/** Lets the content server's components run, with all that they may import: that is half of the app. */
export const DeliveredCode = ({ children }: PropsWithChildren) => (
  <RemoteProvider dependenciesMap={dependenciesMap} componentResolver={getComponent}>
    {children}
  </RemoteProvider>
);
