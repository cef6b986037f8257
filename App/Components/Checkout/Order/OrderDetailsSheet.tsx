/*
 * Shows a placed order in a sheet: its lines, where it is shipped, what it cost and a button to
 * track it. Lines are drawn with the bag's `Item`, so `productOf` and the `bagItem` object reshape
 * each order line into what that component takes. A press on a line closes the sheet and opens the
 * product's page.
 */
import type { BasketProduct } from "@domain/bag/Basket";
import type { CurrentOrder, OrderLine } from "@domain/checkout/order";
import { ImageSize, ImageType } from "@domain/graphql/operations.generated";
import { tailwind } from "@lib/pure/tailwind";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { Ref } from "react";
import { SafeAreaView } from "react-native-safe-area-context";
import { Item } from "../../BagItem/Item";
import { Button } from "../../DesignSystem/Legacy/Button";
import PageSheet, { type PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { pictureOf } from "../Items/pictureOf";
import { PageSheetHeader } from "../PageSheetHeader";
import { BlockTitle } from "./DetailRow";
import { PaymentSummary } from "./PaymentSummary";
import { ShipmentInfo } from "./ShipmentInfo";

type OrderDetailsSheetProps = {
  ref?: Ref<PageSheetHandle>;
  /**
   * Without it the heading and the tracking button still show, but the shipment and payment blocks
   * are left out.
   */
  data?: Partial<CurrentOrder>;
  /**
   * Called before leaving for a product. The header gets no `onBackPress`, so it has no back
   * button that could call this.
   */
  onClose: () => void;
  /**
   * The sheet doesn't close itself on this press; that is up to the owner.
   */
  onTrackDelivery: () => void;
};

/** What the bag's line reads of a product. */
const productOf = ({ brand, basePrice, details }: OrderLine) =>
  ({
    brandName: brand,
    images: [{ imageType: ImageType.Main, imageSize: ImageSize.Medium, link: pictureOf(details) }],
    prices: { list: { value: basePrice } },
  }) as Partial<BasketProduct>;

export function OrderDetailsSheet({ ref, data, onClose, onTrackDelivery }: OrderDetailsSheetProps) {
  const navigation = useNavigation();
  // Closes first, so that the sheet isn't left open over the product page.
  const openProduct = (productId: string) => {
    onClose();
    navigation.navigate(Routes.PDP, { productId });
  };
  // In `bagItem` the product name is set after the spread because an order line calls it `name`.
  // The key falls back to the index for a line without an id. Of the shipments, the first alone is
  // shown.
  return (
    <PageSheet
      ref={ref}
      rounded={false}
      avoidKeyboardLikeIOS={false}
      scrollViewProps={{ showsVerticalScrollIndicator: false }}
      aria-label="Order Details"
      HeaderComponent={<PageSheetHeader title="Order Details" />}
    >
      <SafeAreaView edges={["bottom"]} style={tailwind`gap-6 px-4 pb-6`}>
        <BlockTitle title="Item Details" />
        {data?.items?.map((line, index) => (
          <Item
            key={line.itemId ?? index}
            bagItem={{ itemId: "", productId: "", ...line, productName: line.name }}
            productDetails={productOf(line)}
            disableActions
            onItemPress={openProduct}
            containerClassName="px-0 pt-0"
          />
        ))}
        {data && (
          <>
            <ShipmentInfo data={data.shipments?.[0]} />
            <PaymentSummary data={data} />
          </>
        )}
        <Button title="TRACK DELIVERY" onPress={onTrackDelivery} />
      </SafeAreaView>
    </PageSheet>
  );
}
