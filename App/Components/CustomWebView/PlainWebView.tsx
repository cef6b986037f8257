/*
 * Opens a web page once the cookies have been cleared, and covers it with a loader until it loads.
 * A failure in clearing, in the connection or on the server puts a retry view in its place. The
 * retry goes up to the outer component, which remounts the inner one to begin again.
 */
import { clearCookies } from "@domain/webSession/cookies";
import { isStorefront } from "@domain/webSession/isStorefront";
import { usePrepared } from "@domain/webSession/usePrepared";
import { tailwind } from "@lib/pure/tailwind";
import { WebView } from "@platform/WebView";
import type { WebViewProps } from "@platform/WebView.types";
import { useState } from "react";
import { LoadFailure } from "../DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "../DesignSystem/ScreenView/ScreenView";
import OverlayLoader from "../Loader/Loader";

type PlainWebViewProps = { url: string } & Pick<
  WebViewProps,
  "scrollEnabled" | "nestedScrollEnabled" | "automaticallyAdjustContentInsets"
>;

const forgetSession = () => clearCookies();

/** A page inside the app that gets nothing of the shopper's session. */
export function PlainWebView(props: PlainWebViewProps) {
  const [attempt, setAttempt] = useState(0);
  // A new key, 0 and then 1, makes React drop the old page together with its state; nothing else
  // leads out of "failed".
  return <Page key={attempt} onRetry={() => setAttempt(attempt + 1)} {...props} />;
}

function Page({ url, onRetry, ...props }: PlainWebViewProps & { onRetry: () => void }) {
  // Failure is final for one mount: after a 503 a load event can still come, and it must not turn
  // "failed" into "shown". A 404 is below the limit of 500, so the site's own page for it is seen.
  const [state, setState] = useState<"loading" | "shown" | "failed">("loading");
  const { ready, hasFailed } = usePrepared(forgetSession, url);

  if (state === "failed" || (hasFailed && !ready)) {
    return (
      <ScreenView containerClassName="bg-white">
        <LoadFailure onRetry={onRetry} />
      </ScreenView>
    );
  }
  return (
    <ScreenView containerClassName="bg-white">
      {ready && (
        <WebView
          {...props}
          source={{ uri: url }}
          isOwnPage={isStorefront(url)}
          style={tailwind`flex-1`}
          // A server's page about its failure loads too.
          onLoad={() => setState((now) => (now === "failed" ? now : "shown"))}
          onError={() => setState("failed")}
          onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= 500 && setState("failed")}
        />
      )}
      {state === "loading" && <OverlayLoader />}
    </ScreenView>
  );
}
