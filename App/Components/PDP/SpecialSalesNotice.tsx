/*
 * Draws a tappable block that opens the special sales route and hands it the product's promotions
 * as route parameters, or draws nothing when there are none.
 */
import type { Product } from "@domain/product/Product";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { useTranslation } from "react-i18next";
import InfoBlock from "../DesignSystem/InfoBlock/InfoBlock";

/** Leads to the promotions of a product, where it has any. */
export function SpecialSalesNotice({ promotions }: Pick<Product, "promotions">) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Stands after both hooks, since React needs the same hooks on each render; null, undefined and
  // an empty list all end here.
  if (!promotions?.length) return null;
  return (
    <InfoBlock
      title={t("pdp.specialSales")}
      description={t("pdp.specialSales.text")}
      leftIcon="card"
      rightArrowIcon
      titleStyleOverride="uppercase"
      containerClassName="mb-3 bg-orange-60"
      onPress={() => navigation.navigate(Routes.SpecialSales, { promotions })}
      testID="pdp-promotions-special-sales"
    />
  );
}
