/*
 * Fills the screen width with square picture cells that have no padding around them and no texts.
 * The cell's side comes from the screen width and the number of columns, and an item's own onPress
 * decides whether its cell can be pressed.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Picture } from "@platform/Picture";
import { Metrics } from "@themes/Metrics";
import { useTranslation } from "react-i18next";
import type { ClassInput } from "twrnc";
import { Grid } from "../shared/Grid";
import { OptionalPressable } from "../shared/OptionalPressable";
import { partIds } from "../shared/partIds";

type TwoColumnsLogoGridProps = {
  data?: readonly { image_url?: string; onPress?: () => void }[];
  column?: number;
  testID?: string;
  containerClassName?: ClassInput;
  itemContainerClassName?: ClassInput;
};

export function TwoColumnsLogoGrid({
  data,
  column = 2,
  testID,
  containerClassName,
  itemContainerClassName,
}: TwoColumnsLogoGridProps) {
  // The pictures carry no text, so a pressable cell gets a translated label with its place counted
  // from 1. A cell without onPress gets no label.
  const { t } = useTranslation();
  const id = partIds(testID);
  // For a screen width of 390 and two columns: (390 - 2) / 2 = 194.
  const side = (Metrics.screenWidth - 2 * (column - 1)) / column;
  return (
    <Grid
      data={data}
      columns={column}
      className={tailwind.style("gap-px", containerClassName)}
      testID={testID}
      renderItem={({ image_url, onPress }, index) => (
        <OptionalPressable
          onPress={onPress}
          aria-label={onPress && t("imageList.image", { number: index + 1 })}
          style={tailwind.style("bg-black", { width: side, height: side }, itemContainerClassName)}
          {...testProperties(id("lg", index))}
        >
          <Picture source={image_url} fit="cover" />
        </OptionalPressable>
      )}
    />
  );
}
