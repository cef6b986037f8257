/*
 * Shows two columns of equal, fixed width next to each other, with a picture, a subtitle, a title
 * and an optional link in each. Both sides go through the same Column, which receives a function
 * that puts left or right into its test ids.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Metrics } from "@themes/Metrics";
import { View } from "react-native";
import { FitImage } from "../../DesignSystem/FitImage/FitImage";
import { Copy } from "../shared/Copy";
import { CtaLink } from "../shared/CtaLink";
import { partIds } from "../shared/partIds";

type Side = { image_url?: string; subtitle?: string; title?: string; cta?: string; onPress?: () => void };

type TwoColumnsSideBySideProps = { leftData: Side; rightData: Side; testID?: string };

/**
 * Takes off 32 for px-4 on both sides and 2 for gap-0.5, so a screen width of 390 gives 178. It is
 * computed once, when the module loads.
 */
const WIDTH = (Metrics.screenWidth - 34) / 2;

export function TwoColumnsSideBySide({ leftData, rightData, testID }: TwoColumnsSideBySideProps) {
  // The guard keeps a missing testID from turning into "undefined_sbs". With "two", the right
  // link's id becomes "two_sbs_right_cta".
  const id = partIds(testID && `${testID}_sbs`);
  return (
    <View style={tailwind`flex-row gap-0.5 bg-white px-4 pt-4`} {...testProperties(testID)}>
      <Column side={leftData} id={(part) => id(`left_${part}`)} />
      <Column side={rightData} id={(part) => id(`right_${part}`)} />
    </View>
  );
}

type ColumnProps = { side?: Side; id: (part: string) => string | undefined };

/**
 * A missing side still leaves an empty box of the same width, so the other column keeps its place.
 */
const Column = ({ side, id }: ColumnProps) => (
  <View style={[tailwind`pb-8`, { width: WIDTH }]}>
    {side && (
      <>
        <FitImage source={{ uri: side.image_url }} width={WIDTH} {...testProperties(id("image"))} />
        <Copy look="caption" centered className="mt-4" testID={id("subtitle")}>
          {side.subtitle}
        </Copy>
        <Copy look="title" centered className="text-sm" testID={id("title")}>
          {side.title}
        </Copy>
        {!!side.cta && (
          <CtaLink title={side.cta} onPress={side.onPress} centered className="mt-2" testID={id("cta")} />
        )}
      </>
    )}
  </View>
);
