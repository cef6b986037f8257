import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import { TwoLineTitle } from "@components/Headers/TwoLineTitle";
import { getEnvironmentValues } from "@config/appConfig";
import { isOurPage } from "@domain/webSession/isStorefront";
import { HeaderTitle } from "@react-navigation/elements";
import type { StackNavigationOptions } from "@react-navigation/stack";
import { useLayoutEffect, useState } from "react";
import { Platform } from "react-native";

type WebViewContainerProps = {
  navigation: { setOptions(options: StackNavigationOptions): void };
  route: { params?: { uri?: string; title?: string } };
};

/** Any page of the web: one of the shop under the title that the caller gives it, any other under its host. */
export function WebViewContainer({ navigation, route }: WebViewContainerProps) {
  const { uri = "", title = "" } = route.params ?? {};
  const address = withSlashes(withScheme(uri));
  // A link may come without an address: the shop's front page is better than none.
  const url = uri && URL.canParse(address) ? address : getEnvironmentValues().urls.storefrontUrl;
  const [shown, setShown] = useState({ url, page: url });
  const page = shown.url === url ? shown.page : url;

  useLayoutEffect(
    () => navigation.setOptions(isOurPage(page) ? ours(title) : foreign(page)),
    [navigation, page, title],
  );

  return (
    <CustomWebView
      url={url}
      onNavigationStateChange={({ url: next, loading }) => {
        // A page that never arrives must not lend its name to the one that still shows.
        if (URL.canParse(next) && !(loading && isOurPage(next))) setShown({ url, page: next });
      }}
    />
  );
}

const withScheme = (uri: string) => (/^https?:\/\//i.test(uri) ? uri : `https://${uri}`);

/** Browsers, and the checks here, take "shop\@other" for a page of the shop; an iPhone opens the other's. */
const withSlashes = (address: string) => address.replace(/^[^?#]+/, (place) => place.replaceAll("\\", "/"));

const ours = (title: string): StackNavigationOptions => ({
  title,
  headerTitle: (props) => <TwoLineTitle {...props} />,
});

/** The end of a host tells whose it is. Browsers cut off where a text's direction leads. */
const hostStyle = Platform.OS === "web" && ({ writingDirection: "rtl" } as const);
const foreign = (page: string): StackNavigationOptions => ({
  title: new URL(page).host,
  headerTitle: (props) => <HeaderTitle {...props} ellipsizeMode="head" style={[props.style, hostStyle]} />,
});
