import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import Loader from "@components/Loader/Loader";
import { LoadFailure } from "@components/LoadFailure/LoadFailure";
import { isStorefront } from "@domain/webSession/isStorefront";
import { tailwind } from "@lib/tailwind";
import type { ScreenProps } from "@navigation/routeParams";
import { WebView } from "@platform/WebView";
import { useLayoutEffect, useState } from "react";

/** The carrier's own page about a parcel: it gets nothing of the shopper's session. */
export function OrderTrackingWebView({ navigation, route }: ScreenProps<"OrderTrackingWebView">) {
  const url = route.params?.url;
  const [state, setState] = useState<"loading" | "shown" | "failed">("loading");
  useLayoutEffect(() => navigation.setOptions({ title: "" }), [navigation]);

  if (state === "failed") {
    return (
      <ScreenView containerClassName="bg-white">
        <LoadFailure onRetry={() => setState("loading")} />
      </ScreenView>
    );
  }
  return (
    <ScreenView containerClassName="bg-white">
      {!!url && (
        <>
          <WebView
            source={{ uri: url }}
            isOwnPage={isStorefront(url)}
            style={tailwind`flex-1`}
            scrollEnabled
            nestedScrollEnabled
            automaticallyAdjustContentInsets={false}
            // A server's page about its failure loads too.
            onLoad={() => setState((now) => (now === "failed" ? now : "shown"))}
            onError={() => setState("failed")}
            onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= 500 && setState("failed")}
          />
          {state === "loading" && <Loader />}
        </>
      )}
    </ScreenView>
  );
}
