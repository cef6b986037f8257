/*
 * Composes the product page and runs the way into the bag. Until the record is loaded, what a list
 * has shown of the product fills the heading and the first picture, while bar, sections and sheet
 * wait for the record. The bar and the variation sheet both end in `add`, which first asks for a
 * missing attribute, then builds the lines, sends them and opens the confirmation. For sets,
 * positions measured during layout let a failed attempt scroll to the member that needs attention.
 */
import { AddedToBagSheet, type AddedToBagSheetHandle } from "@components/Bag/AddedToBag/AddedToBagSheet";
import { BannersContainer } from "@components/Contents/Banners/BannersContainer";
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { Text } from "@components/DesignSystem/Text/Text";
import { ProductHeading } from "@components/PDP/ProductHeading";
import { ProductSetItems } from "@components/PDP/ProductSet/ProductSetItems";
import { type ProductSelection, useVariationSheet } from "@components/PDP/useVariationSheet";
import { VariationAttributeSheet } from "@components/PDP/Variations/VariationAttributeSheet";
import { useGetBannersQuery } from "@domain/content";
import { useCustomTemplate } from "@domain/content/useCustomTemplate";
import type { SeenProduct } from "@domain/product/findSeenProduct";
import { getProductMainImage } from "@domain/product/getProductMainImage";
import type { Product as ProductRecord, VariationAttribute } from "@domain/product/Product";
import { attributeToChoose } from "@domain/product/selection/choice";
import { isProductSoldOut } from "@domain/product/stock";
import { useLater } from "@hooks/useLater";
import { useLayout } from "@hooks/useLayout";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { Platform, ScrollView, type ScrollViewInstance, View, type ViewStyle } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { BottomBar } from "./BottomBar";
import { HeaderGround } from "./HeaderGround";
import { ProductMedia } from "./ProductMedia";
import { ProductSections } from "./ProductSections";
import { TemplateBanners } from "./TemplateBanners";
import { useAddToBag } from "./useAddToBag";
import { useChosenMembers } from "./useChosenMembers";
import { useProductLayout } from "./useProductLayout";

type ProductProps = {
  /** Not there yet: what a list has shown of it stands in. */
  product?: ProductRecord;
  seen?: SeenProduct;
  selection: ProductSelection;
  onGoToBag: () => void;
  /** Gets the address of the picture in view. */
  onSimilarSearchPress: (picture: string) => void;
};

/** The height of a set member's pictures: below them stands what there is to choose of it. */
const MEMBER_PICTURES = 530;

/** The page of a product, from its pictures to the bag. */
export function Product(props: ProductProps) {
  const { product, seen, selection, onGoToBag, onSimilarSearchPress } = props;
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The loaded record wins over the seen one as soon as it is there.
  const shown = product ?? seen;
  const template = useCustomTemplate({ brand: shown?.brandName ?? undefined });
  const { data: banners } = useGetBannersQuery(["pdp"]);

  const layout = useProductLayout();
  // Measured only where the bar lies within the scroll view, whose bottom margin then takes this
  // height.
  const bar = useLayout();
  const page = useRef<ScrollViewInstance>(null);
  // A shared value, so that scrolling can fade the header's ground without rendering the page
  // again.
  const isScrolled = useSharedValue(false);
  // Top of the set's block in the scrolled content. A ref is enough: it is written on layout and
  // read only when an attempt to add fails.
  const setTop = useRef(0);
  const addedSheet = useRef<AddedToBagSheetHandle>(null);
  // The ref goes to the sheet component itself; the rest is handed on to the sections, which open
  // and drop the sheet through it.
  const { ref: sheetRef, ...sheet } = useVariationSheet(selection);
  const members = useChosenMembers();
  const { addToBag, isAdding } = useAddToBag();
  // The banners at the foot wait for this flag, which the scroll handler asks for.
  const [hasFoot, showFoot] = useLater(() => false);
  // Must stay below the hooks: React needs the same hooks in the same order on each render.
  if (!shown) return <Text>EMPTY PRODUCT</Text>;

  const isSet = Boolean(product?.productType?.set);

  // The bar passes the page's product and `sheet.show`; the sheet passes its own item and
  // `sheet.showAgain`. `choose` is called with the attribute that is still missing, and nothing is
  // added then.
  async function add(item: ProductRecord, choose: (attribute: VariationAttribute) => void) {
    const due = attributeToChoose(item, selection.selectedVariationAttributes);
    if (due) return choose(due);
    // For a set the lines come from the chosen members, and `item` serves only as the product that
    // `addToBag` logs. An unfinished set gives undefined, which ends the attempt before any
    // request.
    const lines = isSet ? linesOfSet() : linesOf([item]);
    // Who has gone on meanwhile sees it at the bag's count.
    if (lines && (await addToBag(lines, item)) && navigation.isFocused()) {
      addedSheet.current?.open(lines.map(({ productId }) => productId));
    }
  }

  /** Nothing while a member lacks a choice or is sold out: the page goes to the first of them. */
  function linesOfSet() {
    const chosen = members.inOrder();
    // A member that is still a master has no variation chosen yet. As the entries are sorted by
    // position, `find` gives the topmost one in the set.
    const unfinished = chosen.find(([, member]) => member.productType?.master || isProductSoldOut(member));
    // Set on each attempt, so a set that has been completed also clears its marks.
    members.setShowErrors(Boolean(unfinished));
    if (!unfinished) return linesOf(chosen.map(([, member]) => member));
    // With the block at 1200 and the member's top at 600, the page scrolls to 1200 + 600 + 530 =
    // 2330, past the member's pictures. A member that has not been measured counts as 0.
    const y = setTop.current + members.topOf(unfinished[0]) + MEMBER_PICTURES;
    page.current?.scrollTo({ y, animated: true });
  }

  // One element for two places: within the scroll view on the web, below it elsewhere. Without a
  // loaded product there is no bar.
  const bottomBar = product && (
    <BottomBar
      product={product}
      selection={selection}
      chosenMembers={members.chosen.size}
      isAdding={isAdding}
      onAddPress={() => void add(product, sheet.show)}
      template={template}
    />
  );

  return (
    <>
      <View style={tailwind`flex-1`}>
        <ScrollView
          ref={page}
          bounces={false}
          overScrollMode="never"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => {
            // False again at offset 0, so the white ground fades out when the page is back at its
            // top.
            isScrolled.set(nativeEvent.contentOffset.y > 0);
            showFoot();
          }}
          style={[tailwind`flex-1 bg-white`, isBarWithin && [unheld, { marginBottom: bar.height }]]}
          contentContainerStyle={isBarWithin && unheld}
          {...testProperties("pdp-scroll")}
        >
          <TemplateBanners location={template?.templateBannerLocation} />
          <View style={layout.row}>
            <ProductMedia
              images={selection.images}
              video={product?.videoURL}
              seenPicture={seen && getProductMainImage(seen)}
              onSimilarSearchPress={onSimilarSearchPress}
              template={template}
              style={layout.media}
            />
            <View style={[tailwind`column px-4 pt-4`, layout.texts]}>
              <ProductHeading product={shown} template={template} />
              {product ? (
                <ProductSections product={product} selection={selection} sheet={sheet} template={template} />
              ) : (
                <Loader containerClassName="my-8" />
              )}
            </View>
          </View>
          {isSet && !!product?.setProducts?.length && (
            <View
              onLayout={({ nativeEvent }) => {
                // Layout gives `y` relative to the parent, here the scroll view's content, so it
                // fits `scrollTo` directly.
                setTop.current = nativeEvent.layout.y;
              }}
            >
              <Text role="heading" fontWeight="medium" className="column px-4 py-6 text-base">
                {t("pdp.set.contains")}
              </Text>
              <ProductSetItems
                products={product.setProducts}
                selectedItems={members.chosen}
                onSelect={members.onSelect}
                onRemove={members.onRemove}
                onLayout={members.onLayout}
                showErrors={members.showErrors}
              />
            </View>
          )}
          {isBarWithin && (
            <View onLayout={bar.onLayout} style={tailwind`absolute inset-x-0 bottom-0`}>
              {bottomBar}
            </View>
          )}
          {product && hasFoot && <BannersContainer banners={banners} keyPrefix="pdp" disableVirtualization />}
        </ScrollView>
      </View>
      <HeaderGround isShown={isScrolled} />

      {!isBarWithin && bottomBar}
      <AddedToBagSheet ref={addedSheet} onGoToBagPress={onGoToBag} />
      {product && sheet.attribute && (
        <VariationAttributeSheet
          ref={sheetRef}
          attribute={sheet.attribute}
          product={product}
          selectedVariationAttributes={selection.selectedVariationAttributes}
          onSelect={selection.onSelect}
          images={selection.images}
          ctaLabel={selection.getButtonTitle()}
          ctaDisabled={selection.ctaDisabled}
          isOutOfStock={selection.outOfStock}
          isLoading={selection.variationLoading}
          isAddingToBag={isAdding}
          onAddToBag={(item) => void add(item, sheet.showAgain)}
          onClose={sheet.drop}
          onBackPress={selection.onBackPress}
          testID="va_sheet"
        />
      )}
    </>
  );
}

/**
 * For the Tab key and screen readers of browsers the bar comes before the other products that the page shows: dozens of
 * links would lie between a size and the bag. It keeps its place, for what scrolls doesn't hold it.
 */
const isBarWithin = Platform.OS === "web";
/**
 * An absolute child is held by its nearest ancestor with a position or a transform. Taking both
 * from the scroll view and its content leaves the bar to the outer `flex-1` view, which doesn't
 * scroll.
 */
const unheld: ViewStyle = { position: "static", transform: "none" };

/**
 * One line per product, each with quantity 1: two chosen members give two lines.
 */
const linesOf = (products: ProductRecord[]) =>
  products.map((product) => ({ productId: product.id, quantity: 1, product }));
