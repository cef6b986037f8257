/*
 * Lays out pictures with titles below them in a grid of equally wide cells under a title. The side
 * of a cell is derived from the screen width and the number of columns, and it sizes both the cell
 * and its square picture. An item can be pressed when it brings its own onPress; otherwise it is
 * plain content.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Metrics } from "@themes/Metrics";
import type { ClassInput } from "twrnc";
import { Copy } from "../shared/Copy";
import { FixedPicture } from "../shared/FixedPicture";
import { Grid } from "../shared/Grid";
import { OptionalPressable } from "../shared/OptionalPressable";
import { partIds } from "../shared/partIds";

type TwoColumnsGridProps = {
  data?: readonly { image_url?: string; title?: string; onPress?: () => void }[];
  column?: number;
  title?: string;
  testID?: string;
  className?: ClassInput;
  itemContainerClassName?: ClassInput;
  itemTitleClassName?: ClassInput;
};

export function TwoColumnsGrid({
  data,
  column = 2,
  title,
  testID,
  className,
  itemContainerClassName,
  itemTitleClassName,
}: TwoColumnsGridProps) {
  const id = partIds(testID);
  // The 32 matches px-4 on both sides of the grid, so change them together. For a screen width of
  // 390 and two columns this gives (390 - 32 - 2) / 2 = 178.
  const side = (Metrics.screenWidth - 32 - 2 * (column - 1)) / column;
  return (
    <Grid
      data={data}
      columns={column}
      className={tailwind.style("gap-1 px-4 py-6", className)}
      testID={testID}
      header={
        <Copy look="title" className="mb-3 text-sm">
          {title}
        </Copy>
      }
      renderItem={(item, index) => (
        <OptionalPressable
          onPress={item.onPress}
          style={tailwind.style("bg-white", { width: side }, itemContainerClassName)}
          {...testProperties(id("cg", index))}
        >
          <FixedPicture image_url={item.image_url} width={side} height={side} />
          <Copy look="body" fontWeight="medium" className={["m-2 mr-3 text-xs", itemTitleClassName]}>
            {item.title}
          </Copy>
        </OptionalPressable>
      )}
    />
  );
}
