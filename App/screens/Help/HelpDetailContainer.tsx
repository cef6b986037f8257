/*
 * Shows one help page by the path in the route's parameters. The query fetches the page's code,
 * and RemoteComponent is mounted once that code is there.
 */
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import OverlayLoader from "@components/Loader/Loader";
import { RemoteComponent } from "@components/RemoteComponent/RemoteComponent";
import { useGetRemoteComponentQuery } from "@domain/content/deliveredComponents";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import type { ScreenProps } from "@routes/routeParams";

/** A help page. The content server delivers all of it: the app has none of its own to show instead. */
export function HelpDetailContainer({ route }: ScreenProps<"HelpDetail">) {
  const { remoteComponentPath: path, label } = route.params;
  const { data, isSuccess, isFetching, refetch } = useGetRemoteComponentQuery(path);
  useLogScreenAnalytics(label);

  const content = () => {
    // An answer with empty code counts as none: when nothing is being fetched it ends in the
    // failure with another try, not in a blank page.
    if (isSuccess && data.code) return <RemoteComponent path={path} />;
    return isFetching ? <OverlayLoader /> : <LoadFailure onRetry={() => void refetch()} />;
  };
  return <ScreenView containerClassName="bg-white">{content()}</ScreenView>;
}
