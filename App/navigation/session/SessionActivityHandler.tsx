import { tailwind } from "@lib/tailwind";
import { isInCardSection, isPaying, isTimedScreen } from "@routes/session/cardScreens";
import { Colors } from "@themes";
import type { PropsWithChildren } from "react";
import { ActivityIndicator, View } from "react-native";
import { useCardSession } from "./useCardSession";
import { useCardSignInGuard } from "./useCardSignInGuard";
import { useRootState } from "./useRootState";

/** Stands around the navigation container and keeps the store-card section for those who have signed in to it. */
export function SessionActivityHandler({ children }: PropsWithChildren) {
  const state = useRootState();
  const mustSignIn = useCardSignInGuard(state);
  const touch = useCardSession({
    isInSection: isInCardSection(state),
    isOnTimedScreen: isTimedScreen(state) && !mustSignIn,
    isPaying: isPaying(state),
  });

  const watch = () => {
    touch();
    return false;
  };

  return (
    <>
      <View aria-hidden={mustSignIn} style={tailwind`flex-1`} onStartShouldSetResponderCapture={watch}>
        {children}
      </View>
      {mustSignIn && (
        <ActivityIndicator
          size="large"
          color={Colors.black}
          testID="card-sign-in-cover"
          style={tailwind`absolute inset-0 bg-white`}
        />
      )}
    </>
  );
}
