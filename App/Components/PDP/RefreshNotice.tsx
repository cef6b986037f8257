import OverlayLoader from "@components/Loader/Loader";
import { StyleSheet } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";

/** Not worth a word: most answers are there before. */
const UNNOTICED_MS = 400;

/** The shop is asked about the variant that was chosen. Shoppers may go on meanwhile. */
export const RefreshNotice = ({ isRefreshing }: { isRefreshing: boolean }) =>
  isRefreshing && (
    <Animated.View entering={FadeIn.delay(UNNOTICED_MS)} pointerEvents="none" style={StyleSheet.absoluteFill}>
      <OverlayLoader />
    </Animated.View>
  );
