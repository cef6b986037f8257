import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import { getEnvironmentValues } from "@config/appConfig";
import { bagKeys, useBag } from "@domain/bag";
import { queryClient } from "@domain/queryClient";
import { isStorefront } from "@domain/webSession/isStorefront";
import { noop } from "@lib/noop";
import { navigationRef, Routes } from "@navigation/RootNavigation";
import type { ScreenProps } from "@navigation/routeParams";
import type { WebViewProps } from "@platform/WebView.types";
import { StackActions } from "@react-navigation/native";
import { AsyncStorageKeys, removeAsyncStorageItem } from "@storage";
import { useRef } from "react";
import { checkoutErrorIn, errorObserver } from "./checkoutErrors";
import { inAppReview } from "./inAppReview";

/** The storefront's checkout pages. Where they lead tells the app how the order went. */
export function WebCheckoutContainer({ navigation, route }: ScreenProps<"WebCheckout">) {
  const { refreshBag } = useBag();
  const confirmed = useRef(new Set<string>());

  const handleMessage: WebViewProps["onMessage"] = ({ nativeEvent }) => {
    const error = checkoutErrorIn(nativeEvent.data);
    if (!error) return;
    route.params?.onCheckoutError?.(error);
    navigation.dispatch(StackActions.popTo(Routes.Bag)); // a link may have opened the checkout without the bag
  };

  /** The ordered basket is gone from the shop: the shopper goes on with the next one. */
  const startNextBag = async () => {
    if (await inAppReview.canRequestReview()) await inAppReview.requestReview();
    removeAsyncStorageItem(AsyncStorageKeys.basketId);
    queryClient.removeQueries({ queryKey: bagKeys.getBasket });
    await refreshBag().catch(noop); // the bag itself shows what failed
  };

  const followPage: WebViewProps["onNavigationStateChange"] = ({ url, loading }) => {
    if (loading || !url.includes("confirmar") || !isStorefront(url) || confirmed.current.has(url)) return;
    confirmed.current.add(url); // told several times for each page
    void startNextBag();
  };

  const letLoad: WebViewProps["onShouldStartLoadWithRequest"] = ({ url }) => {
    if (url === getEnvironmentValues().urls.storefrontUrl) {
      navigation.dispatch(StackActions.replace(Routes.Main));
      return false;
    }
    if (url.includes("ordenes") && isStorefront(url)) {
      navigationRef.resetRoot({ index: 1, routes: [{ name: Routes.Main }, { name: Routes.Orders }] });
      return false;
    }
    return true;
  };

  return (
    <CustomWebView
      urlKey="checkoutWeb"
      injectedJavaScript={errorObserver}
      handleWebViewMessage={handleMessage}
      onNavigationStateChange={followPage}
      onShouldStartLoadWithRequest={letLoad}
    />
  );
}
