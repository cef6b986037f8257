/*
 * Shows the remotely configured picture at the top of the sign-in screen, scaled to the column.
 */
import { FitImage } from "@components/DesignSystem/FitImage/FitImage";
import { useCreditLoginScreenRemote } from "@domain/content/screenReaders";
import { tailwind } from "@lib/pure/tailwind";
import { Metrics } from "@themes";
import { COLUMN_WIDTH } from "@themes/tailwind";
import { useState } from "react";
import { View } from "react-native";

/**
 * On a 390 wide screen that is narrower than the column this gives 358, and a reserved height of
 * about 222.
 */
const width = Math.min(Metrics.screenWidth, COLUMN_WIDTH) - 32;
const usualHeight = width * 0.62;

/** Keeps its place while it is on its way: the buttons below must not jump from under a finger. */
export function HeroPicture() {
  const { configuration, isLoading } = useCreditLoginScreenRemote();
  const [isSettled, setSettled] = useState(false);
  const settle = () => setSettled(true);
  const address = configuration?.heroImage;
  // A failed picture settles too, and so gives up the reserved height. So does a finished
  // configuration without an address.
  const isAwaited = isLoading || (!!address && !isSettled);

  return (
    <View style={[tailwind`mb-4 items-center`, isAwaited && { minHeight: usualHeight }]}>
      {!!address && <FitImage source={{ uri: address }} width={width} onLoad={settle} onError={settle} />}
    </View>
  );
}
