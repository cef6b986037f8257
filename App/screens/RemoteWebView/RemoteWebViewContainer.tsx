/*
 * Fetches a page by its slug and shows it as an HTML document, with its name as the screen's
 * title. Content marked as external isn't shown: the screen goes back and opens the address
 * instead. Until there is something to show, a loader, a retry or a not-found message stands in.
 */
import { ScreenMessage } from "@components/Contents/ScreenMessage";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { useScreenTitle } from "@components/Headers/useScreenTitle";
import OverlayLoader from "@components/Loader/Loader";
import { useGetRemoteContentQuery } from "@domain/content";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { openUrl } from "@lib/links/openUrl";
import { usePageScale } from "@platform/textScale";
import { useFocusEffect } from "@react-navigation/native";
import type { ScreenProps } from "@routes/routeParams";
import { Metrics } from "@themes/Metrics";
import { COLUMN_WIDTH } from "@themes/tailwind";
import { useCallback } from "react";
import { ZelvorWebView } from "./ZelvorWebView";

/** A page that the content team wrote, under its own name. */
export function RemoteWebViewContainer({ navigation, route }: ScreenProps<"RemoteWebView">) {
  const { slug, firebaseAnalyticsScreenName } = route.params;
  const { data, isFetching, refetch } = useGetRemoteContentQuery({ slug });
  const scale = usePageScale();
  const { name = "", code, external, url } = data ?? {};
  // Set only when the content is marked external and has an address; it decides both the effect
  // and the loader below.
  const outside = external === true ? url : undefined;

  useLogScreenAnalytics(firebaseAnalyticsScreenName);
  useScreenTitle(navigation, name);

  // The memoised callback keeps the effect from running at each render; it runs again when
  // `outside` arrives with the data. This screen is left before the address opens, so it isn't
  // there on return.
  useFocusEffect(
    useCallback(() => {
      if (!outside) return;
      navigation.goBack();
      void openUrl(outside);
    }, [navigation, outside]),
  );

  // The order matters. An external page keeps the loader while it is being left, a refetch with
  // data at hand keeps the page visible, and content without code counts as not found rather than
  // as a failure.
  const content = () => {
    if (outside || (!data && isFetching)) return <OverlayLoader />;
    if (!data) return <LoadFailure onRetry={() => void refetch()} />;
    if (!code) return <NotFound />;
    return (
      <ZelvorWebView
        source={{ html: documentOf(code, scale) }}
        accessibilityLabel={name}
        startInLoadingState
        renderLoading={() => <OverlayLoader />}
      />
    );
  };
  return <ScreenView containerClassName="bg-screenBackground">{content()}</ScreenView>;
}

const NotFound = () => (
  <ScreenMessage>
    <Text fontWeight="medium" className="text-center text-2xl">
      Oops!
    </Text>
    <Text className="text-center" style={{ marginVertical: Metrics.baseMargin }}>
      Page Not Found
    </Text>
  </ScreenMessage>
);

/**
 * The width is divided by the scale because zoom multiplies it again: at a scale of 2 the column
 * is laid out at half of COLUMN_WIDTH and drawn at the full width, with text twice as large.
 */
const documentOf = (body: string, scale: number) =>
  `<!doctype html><html><head><meta name="viewport" content="width=device-width, initial-scale=1"></head><body style="padding:${Metrics.baseMargin}px;padding-bottom:100px"><div style="max-width:${COLUMN_WIDTH / scale}px;margin:auto;zoom:${scale}">${body}</div></body></html>`;
