import { type ComponentType, isValidElement, type ReactNode, useEffect, useMemo } from "react";
import { evaluate } from "./evaluate";
import { lacksModules } from "./lacksModules";
import { RemoteErrorBoundary } from "./RemoteErrorBoundary";
import { useRemote } from "./RemoteProvider";
import { checkSignature, type Delivery } from "./signature";

type Props = Partial<Delivery> & {
  subject: string;
  /** Shown without code, until its modules are there, and when its signature is wrong. */
  fallback?: ReactNode;
  /** All others reach the delivered component, the reference too. */
  [prop: string]: unknown;
};

/** Draws the component that `code` exports as its default. */
export function RemoteComponent({
  subject,
  code = "",
  revision,
  signature,
  fallback = null,
  ...props
}: Props) {
  const remote = useRemote();
  const { ErrorBoundary, loadMissing } = remote;
  const isWaiting = lacksModules(code, remote);
  useEffect(() => {
    if (isWaiting) loadMissing?.();
  }, [isWaiting, loadMissing]);
  if (isWaiting || !checkSignature({ subject, code, revision, signature })) return fallback;
  return (
    <RemoteErrorBoundary ErrorBoundary={ErrorBoundary}>
      <Delivered code={code} props={props} />
    </RemoteErrorBoundary>
  );
}

function Delivered({ code, props }: { code: string; props: object }) {
  const { dependenciesMap } = useRemote();
  const Component = useMemo(() => evaluate(code, dependenciesMap)?.default, [code, dependenciesMap]);
  return isComponent(Component) ? <Component {...props} /> : null;
}

/** A function or class, or what `memo`, `forwardRef` and `lazy` make of one. */
const isComponent = (value: unknown): value is ComponentType =>
  typeof value === "function" ||
  (typeof value === "object" && value !== null && "$$typeof" in value && !isValidElement(value));
