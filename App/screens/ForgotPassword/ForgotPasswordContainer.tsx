import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import { leaveScreen } from "@routes/leaveScreen";
import { navigationRef } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { openSignIn } from "@routes/session/useSignInFirst";

/** The page has gone by then. */
const DELAY = 500;

/** The storefront's page for a forgotten password. Where it leads to a sign-in, the app opens its own. */
export function ForgotPasswordContainer({ navigation }: ScreenProps<"ForgotPassword">) {
  const signIn = () => {
    if (!navigation.isFocused()) return;
    leaveScreen(navigation);
    setTimeout(() => navigationRef.isReady() && navigationRef.dispatch(openSignIn()), DELAY);
  };

  return (
    <CustomWebView
      urlKey="forgotPasswordWeb"
      skipSessionCookie
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        // A frame inside the page may hold anything, such as the sign-in button of another service.
        const isSignIn = isTopFrame && url.includes("login");
        if (isSignIn) signIn();
        return !isSignIn;
      }}
    />
  );
}
