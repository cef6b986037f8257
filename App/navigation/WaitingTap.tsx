import { Loader } from "@components/DesignSystem/Loader/Loader";
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { useSnapshot } from "valtio";
import { tapped } from "./afterScreens";

/** Shows that a tap was heard whose screen is still on its way. */
export function WaitingTap() {
  const { isWaiting } = useSnapshot(tapped);
  if (!isWaiting) return null;
  return (
    <View style={tailwind`absolute inset-0 items-center justify-center`} pointerEvents="none">
      <View style={tailwind`h-16 w-16 items-center justify-center rounded-xl bg-fader`}>
        <Loader />
      </View>
    </View>
  );
}
