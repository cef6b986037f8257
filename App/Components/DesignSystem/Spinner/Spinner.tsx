import { tailwind } from "@lib/tailwind";
import { Images } from "@themes/Images";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import Animated from "react-native-reanimated";
import { turning } from "../Loader/turning";

/** A small wait within a line. Without `loading` the picture stands still. */
export function Spinner({ loading }: { loading?: boolean | null }) {
  const { t } = useTranslation();
  if (loading === false || loading === null) return null;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t("_loading")}
      style={tailwind`items-center justify-center`}
    >
      <Animated.Image source={Images.ic_spinner} style={[{ width: 25, height: 25 }, loading && turning]} />
    </View>
  );
}
