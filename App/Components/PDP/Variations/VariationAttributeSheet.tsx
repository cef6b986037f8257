/*
 * Offers the values of one attribute in a sheet, with a button that hands the product on for the
 * bag, and keeps a second sheet for the size guide. The caller opens the main sheet through the
 * ref and owns the choice: a press on a row goes out through onSelect, and the new choice returns
 * as a prop. The two sheets take turns, one closing before the other opens. Swatch attributes get
 * a sticky header, others a title with an optional back button and guide link.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import GesturePageSheet, {
  type GesturePageSheetHandle,
} from "@components/DesignSystem/GesturePageSheet/GesturePageSheet";
import { Text } from "@components/DesignSystem/Text/Text";
import type { Product, SelectedValues, VariationAttribute, VariationValue } from "@domain/product/Product";
import { currentAttribute } from "@domain/product/selection/attributeSteps";
import { availabilityWith, canBeChosen, choiceWith } from "@domain/product/selection/choice";
import { hasMultiplePrices } from "@domain/product/stock";
import type { VariantAvailability } from "@domain/product/variations";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { type Ref, useImperativeHandle, useRef } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";
import { useSafeAreaFrame } from "react-native-safe-area-context";
import { SheetTitle } from "./SheetTitle";
import { SizeGuide } from "./SizeGuide";
import { SizeGuideSheet } from "./SizeGuideSheet";
import { useSheetRoom } from "./useSheetRoom";
import { VariationAttributeItem } from "./VariationAttributeItem";
import { VariationPictures } from "./VariationPictures";

export type VariationAttributeSheetHandle = GesturePageSheetHandle;

type VariationAttributeSheetProps = {
  ref?: Ref<VariationAttributeSheetHandle>;
  /** Its values are listed. */
  attribute: VariationAttribute;
  product: Product;
  selectedVariationAttributes: SelectedValues;
  onSelect?: (value: VariationValue, availability: VariantAvailability, product: Product) => void;
  /** The pictures above the colours. */
  images?: string[];
  /** Replaces the title. */
  label?: string;
  ctaLabel: string;
  /** As `useProductSelection` tells it; a favourite has none. */
  ctaDisabled?: boolean;
  isOutOfStock?: boolean;
  /** The product is being refreshed after a choice. */
  isLoading?: boolean;
  isAddingToBag?: boolean;
  onAddToBag?: (product: Product) => void;
  /** The button closed the sheet. */
  onClose?: () => void;
  onBackPress?: () => void;
  testID?: string;
};

/** On a phone on its side the pictures would leave no room for the colours. */
const ROOM_FOR_PICTURES = 500;
/**
 * Milliseconds between closing one sheet and opening the other: 100 on the way to the guide, 500
 * on the way back.
 */
const GUIDE_DELAY = 100;
const RETURN_DELAY = 500;

/** Lists the values of one attribute, and goes on to the bag. */
export function VariationAttributeSheet(props: VariationAttributeSheetProps) {
  const { ref, attribute, product, selectedVariationAttributes: selected, images = [], testID } = props;
  const { t } = useTranslation();
  const { height } = useSafeAreaFrame();
  const maxHeight = useSheetRoom();
  // A ref of its own, since this component opens and closes the sheet too; the caller's ref gets
  // the handle built below.
  const sheet = useRef<GesturePageSheetHandle>(null);
  const guide = useRef<GesturePageSheetHandle>(null);

  // Without a dependency list the handle is rebuilt after each render. Its state is read at that
  // moment, while open and close look the sheet up when they are called. The cast relies on the
  // sheet being rendered unconditionally: React sets a child's ref before it builds this handle.
  useImperativeHandle(ref, () => ({
    state: (sheet.current as GesturePageSheetHandle).state,
    open: () => sheet.current?.open(),
    close: () => sheet.current?.close(),
  }));

  const { isSwatchable, sizeGuide, values } = attribute;
  const type = attribute.type ?? "";
  const chosen = selected[type];
  const { variants } = product;
  const pricesDiffer = hasMultiplePrices(variants);
  // Falls back to a translated word when no current attribute, or none with a name, is found.
  const name = currentAttribute(product, attribute)?.name ?? t("pdp.size");
  // Swatches take the colour title even when a label is given; otherwise the label wins over the
  // title built from the name. The result also names the sheet and the radio group for assistive
  // technology.
  const title = isSwatchable ? t("pdp.selectColor") : (props.label ?? t("pdp.sheetSelectTitle", { name }));

  // The guide is a sibling of the main sheet, not its child, so it can be open while the list is
  // closed. The link and the guide are rendered under the same condition, so the guide is mounted
  // whenever the link can be pressed.
  function openGuide() {
    sheet.current?.close();
    setTimeout(() => guide.current?.open(), GUIDE_DELAY);
  }

  // Called by the guide's back button, and brings the shopper back to the list. The timer looks up
  // the ref when it fires, so nothing is opened if the component is gone by then.
  function closeGuide() {
    guide.current?.close();
    setTimeout(() => sheet.current?.open(), RETURN_DELAY);
  }

  // Closes the sheet, tells the owner, and only then hands over the product. An owner that clears
  // its state in onClose doesn't change what is passed on, since the product is the one of this
  // render.
  function addToBag() {
    sheet.current?.close();
    props.onClose?.();
    props.onAddToBag?.(product);
  }

  // The list may take 80 percent of the frame, 640 of 800, but shrinks further within maxHeight to
  // leave room for the title and the button. Index 0 is sticky for swatches alone, where the first
  // child is the header; elsewhere it would pin the first value.
  return (
    <>
      <GesturePageSheet ref={sheet} adjustToContentHeight testId="va_sheet" aria-label={title}>
        <View style={{ maxHeight }}>
          {!isSwatchable && (
            <>
              <SheetTitle
                title={title}
                onBackPress={props.onBackPress}
                backTestID="variation_sheet_back_button"
              />
              {!!sizeGuide?.length && <SizeGuide onPress={openGuide} containerClassName="mr-4 self-end" />}
            </>
          )}
          <ScrollView
            role="radiogroup"
            aria-label={title}
            bounces={false}
            stickyHeaderIndices={isSwatchable ? [0] : undefined}
            style={[tailwind`shrink grow-0`, { maxHeight: height * 0.8 }]}
            {...testProperties(testID && `${testID}_list`)}
          >
            {isSwatchable && (
              <View style={tailwind`bg-screenBackground pb-2`}>
                <Text role="heading" fontWeight="medium" className="py-3 text-center text-lg uppercase">
                  {title}
                </Text>
                {height > ROOM_FOR_PICTURES && <VariationPictures images={images} />}
              </View>
            )}
            {values?.map((value, index) => {
              // Worked out once per row and given both to the row and to onSelect, so the caller
              // gets the same availability that the shopper saw.
              const availability = availabilityWith(variants, choiceWith(variants, selected, type, value));
              return (
                <View
                  key={value.value}
                  style={tailwind.style("border-b border-gray16", !index && "border-t")}
                >
                  <VariationAttributeItem
                    item={value}
                    availability={availability}
                    index={index}
                    attribute={attribute}
                    hasMultiplePrices={pricesDiffer}
                    canBeChosen={canBeChosen(variants, selected, type, value)}
                    selectedValue={chosen?.value}
                    onPress={() => props.onSelect?.(value, availability, product)}
                  />
                </View>
              );
            })}
          </ScrollView>
          <Button
            title={props.ctaLabel}
            loading={props.isAddingToBag}
            disabled={isButtonDisabled(props, Boolean(chosen))}
            onPress={addToBag}
            containerClassName="mx-4 my-4"
            testID="variation_sheet_add_to_bag_button"
          />
        </View>
      </GesturePageSheet>
      {!!sizeGuide?.length && <SizeGuideSheet ref={guide} data={sizeGuide} onClose={closeGuide} />}
    </>
  );
}

/** What is still to be chosen holds the button back only while a choice is due; else the stock does. */
function isButtonDisabled(props: VariationAttributeSheetProps, isChosen: boolean) {
  const { ctaDisabled, product, isOutOfStock = false, isLoading = false } = props;
  // A given ctaDisabled decides, also when it's false; without one, a choice is due as long as the
  // product is still a master.
  const isChoiceDue = ctaDisabled ?? product.productType?.master;
  // Loading blocks the button in every case. When a choice is due, choosing a value of this
  // attribute frees the button and isOutOfStock isn't looked at; when none is due, isOutOfStock
  // alone decides, and leaving it out counts as in stock.
  return isLoading || (isChoiceDue ? !isChosen : isOutOfStock);
}
