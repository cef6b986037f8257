/*
 * Shows the first values of an attribute as a wrapping radio group of swatches, with a button for
 * the rest when there are more. Each Swatch is handed the whole value as its id and onSwatchPress
 * as its press handler, while the selection is matched by code.
 */
import { TouchableOpacityUnderline } from "@components/DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";
import { Swatch } from "@components/Product/Swatch";
import type { DisplayTemplate } from "@domain/content";
import type { VariationValue } from "@domain/product/Product";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { spokenName } from "./spokenName";

/** More are left to the sheet. */
const MOST_SHOWN = 14;

type SwatchListProps = {
  data?: readonly VariationValue[] | null;
  /** The code of the chosen value. */
  selectedSwatch?: string | null;
  onSwatchPress?: (value: VariationValue) => void;
  onShowAll?: () => void;
  /**
   * Sets the width of a cell: 7 gives 100 / 7, about 14.29 percent, so fourteen swatches fill two
   * rows.
   */
  numColumns?: number;
  template?: DisplayTemplate;
  testID?: string;
  "aria-label"?: string;
};

/** The colours of a product, as they look. */
export function SwatchList(props: SwatchListProps) {
  const { data, selectedSwatch, onSwatchPress, onShowAll, numColumns = 7, template, testID = "" } = props;
  const { t } = useTranslation();
  // Without values neither the group nor the button is drawn. The hook has to run before this
  // return.
  if (!data?.length) return null;

  // Fourteen values are shown without a button; of fifteen the last is left out and the button
  // appears. A chosen value past the cut has no mark here.
  return (
    <>
      <View
        role="radiogroup"
        aria-label={props["aria-label"]}
        style={tailwind`max-w-[480px] flex-row flex-wrap gap-y-3`}
      >
        {data.slice(0, MOST_SHOWN).map((value) => (
          <View key={value.value} style={[tailwind`items-start`, { width: `${100 / numColumns}%` }]}>
            <Swatch
              role="radio"
              label={spokenName(value, t)}
              swatch={value.imageSwatch}
              id={value}
              onPress={onSwatchPress}
              selected={value.value === selectedSwatch}
              orderable={value.orderable}
              size={template?.pdp?.swatch?.size}
              testID={`${testID}Item`}
            />
          </View>
        ))}
      </View>
      {data.length > MOST_SHOWN && (
        <TouchableOpacityUnderline
          title={t("pdp.showAll")}
          onPress={onShowAll}
          className="mt-4"
          testID="swatch_show_all"
        />
      )}
    </>
  );
}
