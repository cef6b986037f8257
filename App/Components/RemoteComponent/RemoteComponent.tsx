import { RemoteComponent as DeliveredComponent } from "@delivered/RemoteComponent";
import { useGetRemoteComponentQuery } from "@domain/content/deliveredComponents";
import type { ReactNode } from "react";

type Props = {
  path: string;
  /** Shown while there is no delivered component. */
  fallback?: ReactNode;
  /** Shown instead when the content server can't be asked. */
  fallbackError?: ReactNode;
  /** All others reach the delivered component, the reference too. */
  [prop: string]: unknown;
};

/** A place that the content server may fill with a component of its own. */
export function RemoteComponent({ path, fallback, fallbackError, ...props }: Props) {
  const { data, isError } = useGetRemoteComponentQuery(path);
  const own = isError ? (fallbackError ?? fallback) : fallback;
  // Where the app has nothing of its own to show, what was delivered before stays.
  const { code, revision, signature } = (!(isError && own) && data) || {};
  return <DeliveredComponent {...props} {...{ subject: path, code, revision, signature }} fallback={own} />;
}
