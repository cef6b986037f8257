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
  const sheet = useRef<PageSheetHandle>(null);
  const { data } = useGetRemoteContentQuery({ slug: `product-content-${productId}` });
  if (!data?.id) return null;

  return (
    <>
      <ProductContentRemote onPress={() => sheet.current?.open()} />
      <PageSheet ref={sheet} adjustToContentHeight aria-label={data.name}>
        <Article body={data.code ?? ""} onLeave={() => sheet.current?.close()} />
      </PageSheet>
    </>
  );
}

type ArticleProps = {
  /** HTML */
  body: string;
  /** The reader follows a link. */
  onLeave: () => void;
};

function Article({ body, onLeave }: ArticleProps) {
  const { width } = useWindowDimensions();
  const openLink = useOpenLink(useNavigation());
  const follow = (url: string) => {
    onLeave();
    void openLink(url);
  };
  return (
    <View style={tailwind`px-4 pb-8`}>
      <AutoHeightWebView
        html={articleHtml({ body, fontFamily: Fonts.type.gothamBook })}
        width={width - 32}
        onLinkPress={follow}
      />
    </View>
  );
}
