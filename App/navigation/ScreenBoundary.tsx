import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import { BackButton } from "@components/Headers/HeaderElements/BackButton";
import { forgetAnswers } from "@domain/forgetAnswers";
import { tailwind } from "@lib/pure/tailwind";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { type NavigationAction, useIsFocused } from "@react-navigation/native";
import { placeOf } from "@routes/places";
import { useSignInFirst } from "@routes/session/useSignInFirst";
import { AsyncStorageKeys, useAsyncStorageBoolean } from "@storage";
import { Component, type PropsWithChildren, type ReactElement } from "react";
import { SafeAreaView } from "react-native-safe-area-context";

type Props = PropsWithChildren<{ hasHeader: boolean }>;

/** A screen that can't be drawn takes down itself alone; the way back stays, and so does another try. */
class ScreenBoundary extends Component<Props, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError = () => ({ hasError: true });

  override componentDidCatch(error: unknown) {
    notifyCrashMonitor(error);
    // One of them may be the cause, and would be it again at the next start. What has failed still holds its own.
    setTimeout(forgetAnswers);
  }

  override render() {
    const { hasHeader, children } = this.props;
    if (!this.state.hasError) return children;
    return (
      <SafeAreaView edges={hasHeader ? ["bottom"] : ["top", "bottom"]} style={tailwind`flex-1 bg-white`}>
        {!hasHeader && <BackButton containerClassName="h-11 self-start" />}
        <LoadFailure onRetry={() => this.setState({ hasError: false })} />
      </SafeAreaView>
    );
  }
}

type Navigation = { dispatch(action: NavigationAction): void };

/** Nothing for a guest, who is led to the sign-in. */
const ForCustomers = ({ navigation, children }: PropsWithChildren<{ navigation: Navigation }>) =>
  !useSignInFirst(navigation) && children;

/** Under a finger that swipes back, what is below is seen while the screen above still counts as the one in front. */
function CoveredCard({ children }: PropsWithChildren) {
  const isCovered = !useIsFocused();
  const [isSignedIn] = useAsyncStorageBoolean(AsyncStorageKeys.creditLoggedIn);
  return !(isCovered && isSignedIn === false) && children;
}

type Layout = {
  children: ReactElement;
  options: { headerShown?: boolean };
  route: { name: string };
  navigation: Navigation;
};

/** For a navigator's `screenLayout`: does with each screen what its row in `places.ts` says. */
export function inBoundary({ children, options, route, navigation }: Layout) {
  const place = placeOf(route.name);
  // What also stands above the tabs is open to everybody.
  const isOfCard = place?.endsWithCard && !place.holdsWork && !place.in.includes("root");
  return (
    <ScreenBoundary hasHeader={options.headerShown !== false}>
      {place?.forCustomers ? (
        <ForCustomers navigation={navigation}>{children}</ForCustomers>
      ) : isOfCard ? (
        <CoveredCard>{children}</CoveredCard>
      ) : (
        children
      )}
    </ScreenBoundary>
  );
}
