import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { getEnvironmentValues } from "@config/appConfig";
import { useBag } from "@domain/bag";
import { freshBasket } from "@domain/bag/basketQuery";
import { endCheckout } from "@domain/bag/checkoutBasket";
import { checkoutEvents } from "@domain/bag/checkoutEvents";
import { forgetOrderedBasket } from "@domain/bag/forgetOrderedBasket";
import { isStorefront } from "@domain/webSession/isStorefront";
import { usePaying } from "@hooks/usePaying";
import { noop } from "@lib/noop";
import { ToastHelper } from "@lib/ToastHelper";
import type { WebViewProps } from "@platform/WebView.types";
import { StackActions } from "@react-navigation/native";
import { navigationRef, Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { CheckoutEnd } from "./CheckoutEnd";
import { checkoutErrorIn, errorObserver } from "./checkoutErrors";
import { inAppReview } from "./inAppReview";
import { type Outcome, useOutcome } from "./useOutcome";

type Ending = Exclude<Outcome, "unpaid">;
const isEnding = (stage: string): stage is Ending => stage === "ordered" || stage === "gone";

/** The storefront's checkout pages. Where they lead tells the app how the order went. */
export function WebCheckoutContainer({ navigation }: ScreenProps<"WebCheckout">) {
  const { t } = useTranslation();
  const { refreshBag } = useBag();
  const askForOutcome = useOutcome();
  const [stage, setStage] = useState<"pages" | "asking" | "failure" | Ending>("pages");
  const [hasOrdered, setHasOrdered] = useState(false);
  const address = useRef("");
  const confirmed = useRef(new Set<string>());
  /** Nobody is asked for a review then. Android says of a failed page first that it is there. */
  const hasFailed = useRef(false);
  const isClosed = useRef(false);
  usePaying(!hasOrdered && (stage === "pages" || stage === "asking"));

  /** The ordered basket is gone from the shop: the shopper goes on with the next one. */
  const startNextBag = async () => {
    forgetOrderedBasket();
    await refreshBag().catch(noop); // the bag itself shows what failed
  };

  /** The confirmation tells it before it shows, also when the shop can't be asked. */
  const learnOutcome = async () =>
    isConfirmation(address.current) ? "ordered" : await askForOutcome().catch(noop);

  /** An order may be taken although the shop's answer got lost: nobody may be asked to pay for it again. */
  const findOut = async (goOnUnpaid: () => void) => {
    setStage("asking");
    const outcome = await learnOutcome();
    if (!outcome) return setStage("failure");
    if (outcome === "unpaid") return goOnUnpaid();
    setStage(outcome);
    // A confirmation that the system has ended later: the next bag may hold something by now.
    if (!isClosed.current && !confirmed.current.has(address.current)) await startNextBag();
  };

  /** Who doesn't wait for the answer to a payment may have paid, too: the bag tells what it finds. */
  const lookBack = useEffectEvent(() => {
    isClosed.current = true;
    const hasSeenEnd = isEnding(stage) || confirmed.current.size > 0;
    if (!hasSeenEnd && !isConfirmation(address.current)) return void freshBasket().catch(noop);
    endCheckout();
    if (hasSeenEnd) return;
    ToastHelper.success(t("checkout.ordered.note"));
    void startNextBag();
  });
  useEffect(() => () => lookBack(), []);

  const handleMessage: WebViewProps["onMessage"] = ({ nativeEvent }) => {
    const error = checkoutErrorIn(nativeEvent.data);
    if (!error) return;
    void findOut(() => {
      // A link may have opened the checkout without the bag.
      if (!checkoutEvents.emit("refused", error)) ToastHelper.error(error);
      if (navigation.isFocused()) navigation.dispatch(StackActions.popTo(Routes.Bag));
    });
  };

  const followPage: WebViewProps["onNavigationStateChange"] = async ({ url, loading }) => {
    address.current = url;
    if (loading || !isConfirmation(url) || confirmed.current.has(url)) return;
    confirmed.current.add(url); // told several times for each page
    setHasOrdered(true);
    if ((await inAppReview.canRequestReview()) && !hasFailed.current) await inAppReview.requestReview();
    await startNextBag();
  };

  const showHome = () => navigation.dispatch(StackActions.replace(Routes.Main));
  const showOrders = () =>
    navigationRef.resetRoot({ index: 1, routes: [{ name: Routes.Main }, { name: Routes.Orders }] });

  const letLoad: WebViewProps["onShouldStartLoadWithRequest"] = ({ url }) => {
    const isHome = url === getEnvironmentValues().urls.storefrontUrl;
    const isOrders = url.includes("ordenes") && isStorefront(url);
    if (isHome) showHome();
    else if (isOrders) showOrders();
    return !isHome && !isOrders;
  };

  if (stage === "pages") {
    return (
      <CustomWebView
        urlKey="checkoutWeb"
        needsSession
        injectedJavaScript={errorObserver}
        handleError={() => {
          hasFailed.current = true;
          void findOut(() => setStage("failure"));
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
      {stage === "failure" && <LoadFailure onRetry={() => void findOut(() => setStage("pages"))} />}
      {isEnding(stage) && <CheckoutEnd outcome={stage} onSeeOrders={showOrders} onContinue={showHome} />}
    </ScreenView>
  );
}

const isConfirmation = (url: string) => url.includes("confirmar") && isStorefront(url);
