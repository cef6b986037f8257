import { PlainWebView } from "@components/CustomWebView/PlainWebView";
import type { ScreenProps } from "@navigation/routeParams";
import { useLayoutEffect } from "react";

/** The carrier's own page about a parcel. */
export function OrderTrackingWebView({ navigation, route }: ScreenProps<"OrderTrackingWebView">) {
  const url = route.params?.url;
  useLayoutEffect(() => navigation.setOptions({ title: "" }), [navigation]);

  return (
    !!url && (
      <PlainWebView url={url} scrollEnabled nestedScrollEnabled automaticallyAdjustContentInsets={false} />
    )
  );
}
