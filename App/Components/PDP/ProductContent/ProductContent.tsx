import { useGetRemoteContentQuery } from "@domain/content";
import { useOpenLink } from "@hooks/useOpenLink";
import { tailwind } from "@lib/tailwind";
import { AutoHeightWebView } from "@platform/AutoHeightWebView";
import { useNavigation } from "@react-navigation/native";
import { Fonts } from "@themes/Fonts";
import { useRef } from "react";
import { useWindowDimensions, View } from "react-native";
import PageSheet, { type PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { articleHtml } from "../Gallery/articleHtml";
import { ProductContentRemote } from "./ProductContentRemote";

/** What the content team wrote about a product, where they did: a teaser, and a sheet with the whole text. */
export function ProductContent({ productId }: { productId: string }) {
  const { width } = useWindowDimensions();
  const openLink = useOpenLink(useNavigation());
  const sheet = useRef<PageSheetHandle>(null);
  const { data } = useGetRemoteContentQuery({ slug: `product-content-${productId}` });
  if (!data?.id) return null;

  const follow = (url: string) => {
    sheet.current?.close();
    void openLink(url);
  };
  return (
    <>
      <ProductContentRemote onPress={() => sheet.current?.open()} />
      <PageSheet ref={sheet} adjustToContentHeight aria-label={data.name}>
        <View style={tailwind`px-4 pb-8`}>
          <AutoHeightWebView
            html={articleHtml({ body: data.code ?? "", fontFamily: Fonts.type.gothamBook })}
            width={width - 32}
            onLinkPress={follow}
          />
        </View>
      </PageSheet>
    </>
  );
}
