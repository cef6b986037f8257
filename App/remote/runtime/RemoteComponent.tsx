import { type ComponentType, isValidElement, type ReactNode, useMemo } from "react";
import { evaluate } from "./evaluate";
import { RemoteErrorBoundary } from "./RemoteErrorBoundary";
import { useRemote } from "./RemoteProvider";
import type { Delivery } from "./signature";
import { useCheckedCode } from "./useCheckedCode";

type Props = Partial<Delivery> & {
  subject: string;
  /** Shown without code, until its signature is checked, and when that is wrong. */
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
  const { ErrorBoundary } = useRemote();
  const checkedCode = useCheckedCode({ subject, code, revision, signature });
  if (!checkedCode) return fallback;
  return (
    <RemoteErrorBoundary ErrorBoundary={ErrorBoundary}>
      <Delivered code={checkedCode} props={props} />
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
