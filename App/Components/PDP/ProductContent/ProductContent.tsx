/*
 * Looks up a text by a slug made from the product id and, if there is one, renders a teaser whose
 * press opens a sheet with the article. The sheet is driven through its ref, and the article
 * closes it again through onLeave.
 */
import { useGetRemoteContentQuery } from "@domain/content";
import { tailwind } from "@lib/pure/tailwind";
import { COLUMN_WIDTH } from "@themes/tailwind";
import { useRef } from "react";
import { useWindowDimensions, View } from "react-native";
import PageSheet, { type PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { Article } from "../Gallery/Article";
import { ProductContentRemote } from "./ProductContentRemote";

/** What the content team wrote about a product, where they did: a teaser, and a sheet with the whole text. */
export function ProductContent({ productId }: { productId: string }) {
  const sheet = useRef<PageSheetHandle>(null);
  // The article gets at most COLUMN_WIDTH, less 32 for the sheet's padding of 16 on both sides.
  const { width } = useWindowDimensions();
  const { data } = useGetRemoteContentQuery({ slug: `product-content-${productId}` });
  if (!data?.id) return null;

  return (
    <>
      <ProductContentRemote onPress={() => sheet.current?.open()} />
      <PageSheet ref={sheet} adjustToContentHeight aria-label={data.name}>
        <View style={tailwind`px-4 pb-8`}>
          <Article
            title={data.name}
            body={data.code ?? ""}
            width={Math.min(width, COLUMN_WIDTH) - 32}
            onLeave={() => sheet.current?.close()}
          />
        </View>
      </PageSheet>
    </>
  );
}
