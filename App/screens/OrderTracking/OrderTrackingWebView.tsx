import { PlainWebView } from "@components/CustomWebView/PlainWebView";
import { useScreenTitle } from "@navigation/headers/useScreenTitle";
import type { ScreenProps } from "@navigation/routeParams";

/** The carrier's own page about a parcel. */
export function OrderTrackingWebView({ navigation, route }: ScreenProps<"OrderTrackingWebView">) {
  const url = route.params?.url;
  useScreenTitle(navigation, "");

  return (
    !!url && (
      <PlainWebView url={url} scrollEnabled nestedScrollEnabled automaticallyAdjustContentInsets={false} />
    )
  );
}
