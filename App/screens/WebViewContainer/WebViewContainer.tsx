import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import { getEnvironmentValues } from "@config/appConfig";
import { useEffect } from "react";

type WebViewContainerProps = {
  navigation: { setOptions(options: { title: string }): void };
  route: { params?: { uri?: string; title?: string } };
};

/** Any page of the web, under the title that the caller gives it. */
export function WebViewContainer({ navigation, route }: WebViewContainerProps) {
  const { uri, title } = route.params ?? {};
  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  // A link may come without an address: the shop's front page is better than none.
  return <CustomWebView url={uri ? withScheme(uri) : getEnvironmentValues().urls.storefrontUrl} />;
}

const withScheme = (uri: string) => (/^https?:\/\//i.test(uri) ? uri : `https://${uri}`);
