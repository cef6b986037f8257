import { type ComponentType, memo, type ReactNode, useEffect, useState } from "react";
import { RemoteComponent } from "./RemoteComponent";
import { useRemote } from "./RemoteProvider";
import type { Delivery } from "./signature";

/** Makes a local component replaceable: code delivered for `path` takes its place once it has arrived. */
export const withRemote =
  <Props extends object>(Local: ComponentType<Props>) =>
  (path: string, remoteProps?: unknown) =>
    memo((props: Props) => (
      <Replaceable path={path} remoteProps={remoteProps} props={props} fallback={<Local {...props} />} />
    ));

type ReplaceableProps = { path: string; remoteProps: unknown; props: object; fallback: ReactNode };

function Replaceable({ path, props, ...others }: ReplaceableProps) {
  const { componentResolver } = useRemote();
  const [answer, setAnswer] = useState<Omit<Delivery, "subject">>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: it asks once, when it mounts
  useEffect(() => {
    componentResolver?.(path).then(setAnswer, () => {});
  }, []);

  return (
    <RemoteComponent
      {...props}
      {...others}
      subject={path}
      code={answer?.code}
      revision={answer?.revision}
      signature={answer?.signature}
    />
  );
}
