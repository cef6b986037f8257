import { RemoteProvider } from "@delivered/RemoteProvider";
import { getComponent } from "@domain/content/deliveredComponents";
import type { PropsWithChildren } from "react";
import { dependenciesMap } from "../../App/startup/delivered/dependenciesMap";

/** Lets the content server's components run, with all that they may import: that is half of the app. */
export const DeliveredCode = ({ children }: PropsWithChildren) => (
  <RemoteProvider dependenciesMap={dependenciesMap} componentResolver={getComponent}>
    {children}
  </RemoteProvider>
);
