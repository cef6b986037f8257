/*
 * Draws a small turning picture that screen readers meet as a labelled progress bar. It has no
 * state or timer: `loading` alone decides.
 */
import { tailwind } from "@lib/pure/tailwind";
import { MovingView } from "@platform/motion";
import { Images } from "@themes/Images";
import { useTranslation } from "react-i18next";
import { Image, View } from "react-native";
import { turning } from "../Loader/turning";

/** A small wait within a line. Without `loading` the picture stands still. */
export function Spinner({ loading }: { loading?: boolean | null }) {
  const { t } = useTranslation();
  // Only an explicit false or null removes it; undefined gets past this line and shows the picture
  // at rest.
  if (loading === false || loading === null) return null;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t("_loading")}
      style={tailwind`items-center justify-center`}
    >
      <MovingView style={loading && turning}>
        <Image source={Images.ic_spinner} style={{ width: 25, height: 25 }} />
      </MovingView>
    </View>
  );
}
