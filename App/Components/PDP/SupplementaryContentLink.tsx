/*
 * Looks up remote content under a slug built from the product id, and draws a link to the web view
 * route once there is an answer with an id.
 */
import { useGetRemoteContentQuery } from "@domain/content";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { useTranslation } from "react-i18next";
import { Pressable } from "../DesignSystem/Pressable/Pressable";

import { Text } from "../DesignSystem/Text/Text";

/** Leads to the page that the content team wrote about a product, where there is one. */
export function SupplementaryContentLink({ productId }: { productId: string }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The query and the route share this slug, so the link opens the page that was looked up: the id
  // 123 gives product-123.
  const slug = `product-${productId}`;
  const { data } = useGetRemoteContentQuery({ slug });
  // While the query has no data yet, nothing is drawn, so the link appears late rather than
  // leading nowhere.
  if (!data?.id) return null;

  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => navigation.navigate(Routes.RemoteWebView, { slug })}
      style={tailwind`my-6 self-start border-b border-black`}
      {...testProperties("pdp-supplementary-content-link")}
    >
      <Text className="text-sm">{t("pdp.supplementaryLink")}</Text>
    </Pressable>
  );
}
