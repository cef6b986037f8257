/*
 * Shows the checkout in a web view and puts the app's own views in its place as order.stage
 * changes. Page changes go to order.follow, messages are searched for checkout errors, and loads
 * of the home or orders page open the app's screens instead. Errors and failed pages both go
 * through order.findOut, with a callback for what follows.
 */
import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { getEnvironmentValues } from "@config/appConfig";
import { checkoutEvents } from "@domain/bag/checkoutEvents";
import { isStorefront } from "@domain/webSession/isStorefront";
import { ToastHelper } from "@lib/ToastHelper";
import type { WebViewProps } from "@platform/WebView.types";
import { StackActions } from "@react-navigation/native";
import { navigationRef, Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useRef } from "react";
import { CheckoutEnd } from "./CheckoutEnd";
import { checkoutErrorIn, errorObserver } from "./checkoutErrors";
import { inAppReview } from "./inAppReview";
import { useOrder } from "./useOrder";

/** The storefront's checkout pages. Where they lead tells the app how the order went. */
export function WebCheckoutContainer({ navigation }: ScreenProps<"WebCheckout">) {
  const order = useOrder();
  /** Nobody is asked for a review then. Android says of a failed page first that it is there. */
  const hasFailed = useRef(false);

  const handleMessage: WebViewProps["onMessage"] = ({ nativeEvent }) => {
    const error = checkoutErrorIn(nativeEvent.data);
    if (!error) return;
    void order.findOut(() => {
      // A link may have opened the checkout without the bag.
      if (!checkoutEvents.emit("refused", error)) ToastHelper.error(error);
      // The shopper may have left in the meantime; then the screen in front isn't taken away.
      if (navigation.isFocused()) navigation.dispatch(StackActions.popTo(Routes.Bag));
    });
  };

  const followPage: WebViewProps["onNavigationStateChange"] = async ({ url, loading }) => {
    if (!order.follow(url, loading)) return;
    // hasFailed is read after the wait, so a failure reported during it still holds the review
    // back.
    if ((await inAppReview.canRequestReview()) && !hasFailed.current) await inAppReview.requestReview();
    // Outside the condition: the next bag is started with or without a review, and after it if
    // there is one.
    await order.startNextBag();
  };

  const showHome = () => navigation.dispatch(StackActions.replace(Routes.Main));
  // Index 1 opens the orders with Routes.Main beneath them, so a step back leads there and not
  // into the checkout.
  const showOrders = () =>
    navigationRef.resetRoot({ index: 1, routes: [{ name: Routes.Main }, { name: Routes.Orders }] });

  const letLoad: WebViewProps["onShouldStartLoadWithRequest"] = ({ url }) => {
    // Home has to match in full. The orders page is known by a part of its address, which could
    // occur elsewhere too, hence the check for the storefront.
    const isHome = url === getEnvironmentValues().urls.storefrontUrl;
    const isOrders = url.includes("ordenes") && isStorefront(url);
    if (isHome) showHome();
    else if (isOrders) showOrders();
    // False keeps the web view from loading a page that the app has just answered with a screen.
    return !isHome && !isOrders;
  };

  const { stage } = order;
  // Any other stage unmounts the web view, so a return to "pages" starts it afresh.
  if (stage === "pages") {
    return (
      <CustomWebView
        urlKey="checkoutWeb"
        needsSession
        injectedJavaScript={errorObserver}
        handleError={() => {
          // A ref rather than state, so that a followPage already waiting sees the change.
          hasFailed.current = true;
          void order.findOut(order.fail);
        }}
        handleWebViewMessage={handleMessage}
        onNavigationStateChange={followPage}
        onShouldStartLoadWithRequest={letLoad}
      />
    );
  }
  return (
    <ScreenView containerClassName="bg-white">
      {stage === "asking" && <Loader containerClassName="my-auto" />}
      {stage === "failure" && <LoadFailure onRetry={() => void order.findOut(order.showPages)} />}
      {(stage === "ordered" || stage === "gone") && (
        <CheckoutEnd outcome={stage} onSeeOrders={showOrders} onContinue={showHome} />
      )}
    </ScreenView>
  );
}
