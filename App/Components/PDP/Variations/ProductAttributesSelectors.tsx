/*
 * Draws one block for each variation attribute of a product: a label with the chosen value, then a
 * swatch list or a group of chips, depending on whether the attribute has swatches. Choices come
 * in through selectedVariationAttributes and go out through onVariationAttributeSelect. The state
 * kept here is the size guide that was opened last, whose sheet is mounted on first use and then
 * driven through a ref.
 */
import type { GesturePageSheetHandle } from "@components/DesignSystem/GesturePageSheet/GesturePageSheet";
import { Text } from "@components/DesignSystem/Text/Text";
import type { DisplayTemplate } from "@domain/content";
import type {
  Product,
  SelectedValues,
  SizeGuideEntry,
  VariationAttribute,
  VariationValue,
} from "@domain/product/Product";
import { hasSwatches } from "@domain/product/variations";
import { tailwind } from "@lib/pure/tailwind";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { NonSwatchableSelector } from "./NonSwatchableSelector";
import { SizeGuide } from "./SizeGuide";
import { SizeGuideSheet } from "./SizeGuideSheet";
import { SwatchList } from "./SwatchList";

type ProductAttributesSelectorsProps = {
  product?: Product | null;
  selectedVariationAttributes: SelectedValues;
  /**
   * Gets the attribute's type, the value, and the product that the selector was drawn for.
   */
  onVariationAttributeSelect?: (type: string, value: VariationValue, product: Product) => void;
  onShowAllColors?: () => void;
  /** Called before the size guide opens. */
  onShowSizeGuideSheet?: (entries: SizeGuideEntry[]) => void;
  /** The size guide was closed with its back button. */
  onCloseSizeGuideSheet?: () => void;
  containerClassName?: ClassInput;
  /** Of each attribute's block. */
  itemContainerClassName?: ClassInput;
  /** Marks what is still to choose. */
  showError?: boolean;
  template?: DisplayTemplate;
};

/** A sheet can open once it has been drawn. */
const OPENING_DELAY = 100;

/** The colours, sizes and whatever else there is to choose of a product. */
export function ProductAttributesSelectors(props: ProductAttributesSelectorsProps) {
  const { product, selectedVariationAttributes, onVariationAttributeSelect, showError, template } = props;
  // Undefined until a guide is first opened. It isn't reset on closing, so the sheet stays mounted
  // and is reused for the next guide.
  const [guide, setGuide] = useState<SizeGuideEntry[]>();
  const guideSheet = useRef<GesturePageSheetHandle>(null);

  function openGuide(entries: SizeGuideEntry[]) {
    props.onShowSizeGuideSheet?.(entries);
    setGuide(entries);
    // The sheet is rendered only once the entries are set, so on first use the ref is still null
    // here and opening at once would do nothing. The ref is read when the timer fires, and the
    // optional call covers a component that is gone by then.
    setTimeout(() => guideSheet.current?.open(), OPENING_DELAY);
  }

  // The back button of the sheet merely calls this, so the closing itself has to happen here.
  function closeGuide() {
    guideSheet.current?.close();
    props.onCloseSizeGuideSheet?.();
  }

  // Builds the label and the selector of one attribute. The product is passed in because the call
  // below has already ruled out null.
  function selectorOf(attribute: VariationAttribute, currentProduct: Product) {
    const { name, values, sizeGuide } = attribute;
    const type = attribute.type ?? "";
    // Undefined while nothing is chosen for this type: the label then shows its prompt, and no
    // value is marked.
    const chosen = selectedVariationAttributes[type];
    const select = (value: VariationValue) => onVariationAttributeSelect?.(type, value, currentProduct);

    // Returns early, so an attribute with swatches gets neither the error colour nor the size
    // guide link from below.
    if (hasSwatches(attribute)) {
      // Any level of the template may be missing, hence the empty object. The label's colon is
      // added only to a name that exists, or a null name would be shown as "null:".
      const { row, label, value } = template?.pdp?.swatch ?? {};
      return (
        <>
          <Label name={name && `${name}:`} value={chosen?.name} classes={{ row, label, value }} />
          <SwatchList
            data={values}
            selectedSwatch={chosen?.value}
            onSwatchPress={select}
            onShowAll={props.onShowAllColors}
            template={template}
            testID={`va_swatch_list_${type}`}
            aria-label={name ?? undefined}
          />
        </>
      );
    }
    // Marks just the attributes without a choice: with a size chosen and a width missing, the
    // width's label alone takes the error colour.
    const error = showError && !chosen ? "text-error" : undefined;
    return (
      <>
        <Label name={name} value={chosen?.name} classes={{ label: error, value: error }} />
        <NonSwatchableSelector
          attribute={attribute}
          selectedValue={chosen?.value}
          onSelect={select}
          selectedVariationAttributes={selectedVariationAttributes}
          variants={currentProduct.variants}
          testID={`va_list_${type}`}
        />
        {!!sizeGuide?.length && <SizeGuide onPress={() => openGuide(sizeGuide)} containerClassName="mt-2" />}
      </>
    );
  }

  return (
    <View style={tailwind.style(props.containerClassName)}>
      {product?.variationAttributes?.map((attribute) => (
        <View key={attribute.type} style={tailwind.style(props.itemContainerClassName)}>
          {selectorOf(attribute, product)}
        </View>
      ))}
      {guide && <SizeGuideSheet ref={guideSheet} data={guide} onClose={closeGuide} />}
    </View>
  );
}

type LabelProps = {
  name?: string | null;
  /** The name of the chosen value. */
  value?: string | null;
  classes: { row?: string; label?: string; value?: string };
};

/**
 * The prompt stands in for null or undefined, not for an empty string. The name is left out when
 * it's empty.
 */
function Label({ name, value, classes }: LabelProps) {
  const { t } = useTranslation();
  return (
    <View style={tailwind.style("mb-3 flex-row flex-wrap", classes.row)}>
      {!!name && <Text className={["mr-1", classes.label]}>{name}</Text>}
      <Text fontWeight="medium" className={classes.value}>
        {value ?? t("pdp.pleaseSelect")}
      </Text>
    </View>
  );
}
