/*
 * Shows the web page whose address comes with the route, and nothing when that address is absent
 * or empty.
 */
import { PlainWebView } from "@components/CustomWebView/PlainWebView";
import type { ScreenProps } from "@routes/routeParams";

/** The carrier's own page about a parcel. */
export function OrderTrackingWebView({ route }: ScreenProps<"OrderTrackingWebView">) {
  const url = route.params?.url;

  return (
    !!url && (
      <PlainWebView url={url} scrollEnabled nestedScrollEnabled automaticallyAdjustContentInsets={false} />
    )
  );
}
