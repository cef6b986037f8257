import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes";
import type { PropsWithChildren } from "react";
import { ActivityIndicator, View } from "react-native";
import { useCardSession } from "./useCardSession";

/** Stands around the navigation container and keeps the store-card section for those who have signed in to it. */
export function SessionActivityHandler({ children }: PropsWithChildren) {
  const { mustSignIn, touch } = useCardSession();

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
