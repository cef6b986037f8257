/*
 * Runs the real variation flow on products fetched by id: the query feeds the selection, and the
 * selection feeds both the inline selectors and the sheet. Choices made in either place go back to
 * the same selection, so the two agree. The sheet is mounted only once there is a product and an
 * attribute to show.
 */
import { useQuery } from "@apollo/client/react";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { GetProductDocument } from "@domain/graphql/documents.generated";
import { useProductSelection } from "@domain/product/selection/useProductSelection";
import { Button } from "../../DesignSystem/Button/Button";
import { useVariationSheet } from "../useVariationSheet";
import { ProductAttributesSelectors } from "../Variations/ProductAttributesSelectors";
import { VariationAttributeSheet } from "../Variations/VariationAttributeSheet";

function Chosen({ id }: { id: string }) {
  const { data } = useQuery(GetProductDocument, { variables: { input: { id } } });
  // The product is undefined until the query answers; the hook runs all the same, since hooks must
  // be called in the same order in each render.
  const selection = useProductSelection({ product: data?.getProduct, mapToMaster: true });
  const { selectedProduct: product, selectedVariationAttributes } = selection;
  // The ref goes to the sheet component itself; the rest holds the attribute and the functions
  // that show and drop it.
  const { ref: sheetRef, ...sheet } = useVariationSheet(selection);
  // Both the button and the link to all colours open the first attribute. Before the product has
  // arrived this does no harm, as there is no mounted sheet for the ref to open.
  const openSheet = () => sheet.show(product?.variationAttributes?.[0]);

  return (
    <>
      <ProductAttributesSelectors
        product={product}
        selectedVariationAttributes={selectedVariationAttributes}
        onVariationAttributeSelect={selection.onVariationAttributeSelect}
        onShowAllColors={openSheet}
        itemContainerClassName="mb-6"
      />
      <Button title={selection.getButtonTitle()} onPress={openSheet} />
      {product && sheet.attribute && (
        <VariationAttributeSheet
          ref={sheetRef}
          attribute={sheet.attribute}
          product={product}
          selectedVariationAttributes={selectedVariationAttributes}
          onSelect={selection.onSelect}
          images={selection.images}
          ctaLabel={selection.getButtonTitle()}
          ctaDisabled={selection.ctaDisabled}
          isOutOfStock={selection.outOfStock}
          isLoading={selection.variationLoading}
          onClose={sheet.drop}
          onBackPress={selection.onBackPress}
        />
      )}
    </>
  );
}

export default {
  group: "PDP",
  stories: {
    Variations: () => (
      <Story>
        <UseCase text="Colour and size, several prices">
          <Chosen id="1090000010" />
        </UseCase>
        <UseCase text="More colours than are shown">
          <Chosen id="1090000120" />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
