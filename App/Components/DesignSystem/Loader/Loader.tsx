/*
 * Lays a bright arc over a faint ring and turns both together. Screen readers meet only the outer
 * view, a progress bar with a translated label.
 */
import { tailwind } from "@lib/pure/tailwind";
import { MovingView } from "@platform/motion";
import { Palette } from "@themes/Palette";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Circle, Svg } from "react-native-svg";
import type { ClassInput } from "twrnc";
import { turning } from "./turning";

/**
 * With half the stroke the ring reaches 14.5 from the centre at 18, inside the 36 box.
 */
const ring = { cx: 18, cy: 18, r: 13, fill: "none", stroke: Palette.gold, strokeWidth: 3 };
/**
 * About 81.7: the dash is 24.5 long and the gap a full round, so just one arc shows.
 */
const LENGTH = 2 * Math.PI * ring.r;

/** Something is on its way: for buttons, lists and overlays. */
export function Loader({ containerClassName }: { containerClassName?: ClassInput }) {
  const { t } = useTranslation();
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t("_loading")}
      style={tailwind.style("h-9 w-9 self-center", containerClassName)}
    >
      <MovingView aria-hidden style={[tailwind`flex-1`, turning]}>
        <Svg viewBox="0 0 36 36">
          <Circle {...ring} strokeOpacity={0.25} />
          <Circle {...ring} strokeLinecap="round" strokeDasharray={[LENGTH * 0.3, LENGTH]} />
        </Svg>
      </MovingView>
    </View>
  );
}
