import {
  type ComponentType,
  isValidElement,
  type ReactNode,
  useEffect,
  useInsertionEffect,
  useMemo,
} from "react";
import { evaluate } from "./evaluate";
import { lacksModules } from "./lacksModules";
import { RemoteErrorBoundary } from "./RemoteErrorBoundary";
import { useRemote } from "./RemoteProvider";
import { checkSignature, type Delivery } from "./signature";
import { beginTrial, goOnWithTrials, hasEndedApp } from "./trial";

type Props = Partial<Delivery> & {
  subject: string;
  /** Shown without code, until its modules are there, and when its signature is wrong or the app has ended with it. */
  fallback?: ReactNode;
  /** All others reach the delivered component, the reference too. */
  [prop: string]: unknown;
};

/** Draws the component that `code` exports as its default. */
export function RemoteComponent({
  subject,
  code = "",
  revision,
  signature = "",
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
  if (hasEndedApp(subject, signature)) return fallback;
  return (
    <RemoteErrorBoundary ErrorBoundary={ErrorBoundary}>
      <Delivered {...{ subject, code, signature, props }} />
    </RemoteErrorBoundary>
  );
}

type DeliveredProps = Record<"subject" | "code" | "signature", string> & { props: object };

function Delivered({ subject, code, signature, props }: DeliveredProps) {
  const { dependenciesMap } = useRemote();
  const Component = useMemo(() => {
    beginTrial(subject, signature);
    return evaluate(code, dependenciesMap)?.default;
  }, [subject, code, signature, dependenciesMap]);
  // Comes before the effects of what it draws.
  useInsertionEffect(() => {
    if (Component) goOnWithTrials();
  }, [Component]);
  return isComponent(Component) ? <Component {...props} /> : null;
}

/** A function or class, or what `memo`, `forwardRef` and `lazy` make of one. */
const isComponent = (value: unknown): value is ComponentType =>
  typeof value === "function" ||
  (typeof value === "object" && value !== null && "$$typeof" in value && !isValidElement(value));
