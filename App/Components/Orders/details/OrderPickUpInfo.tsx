/*
 * Tells the customer how to collect an order: the method, the place with directions and hours, the
 * name it is held under and a number for help. The order type picks the wording and decides
 * whether hours are shown. The store's record supplies name, coordinates, phone and hours, while
 * the address comes from the order itself. Without a record the links to directions and details
 * are disabled, and hours and phone are left out.
 */
import type { ShopAddress } from "@domain/clients/ocapi.types";
import { useConfigScreenRemote } from "@domain/content";
import { getOrdersAddressFormat } from "@domain/orders/getOrdersAddressFormat";
import { ORDER_TYPE } from "@domain/orders/orderType";
import { useExternalMapApplications } from "@domain/places/useExternalMapApplications";
import { parseStoreWorkTime, type StoreRecord } from "@domain/stores";
import { getCallByPhoneNumber } from "@lib/links/phone";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";
import { TouchableOpacityUnderline } from "../../DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";
import { TitledText } from "./TitledText";

type OrderPickUpInfoProps = {
  shippingAddress?: ShopAddress;
  orderType: ORDER_TYPE;
  storeDetails?: StoreRecord | null;
  /**
   * The link that calls this is disabled while there is no store record.
   */
  navigateToStoreDetails: () => void;
};

/** Where, when and how to collect an order. */
export function OrderPickUpInfo({
  shippingAddress,
  orderType,
  storeDetails,
  navigateToStoreDetails,
}: OrderPickUpInfoProps) {
  const { t } = useTranslation();
  const { openDirectionInExternalApp } = useExternalMapApplications();
  // The support number comes from remote configuration. Where that has none, or an empty one, the
  // translated hotline number takes its place.
  const { phoneNumbers } = useConfigScreenRemote();
  // Any other order type gets the in-store wording and the extra line about the pick-up area.
  const isClickAndCollect = orderType === ORDER_TYPE.CLICK_AND_COLLECT;
  // A record that is null or undefined gives an empty object here, so all four values are
  // undefined and the checks below need no case of their own for it.
  const { latitude, longitude, phone, store_hours } = storeDetails ?? {};
  // Compared with undefined and not by truthiness, since 0 is a real latitude or longitude. The
  // press handler tests it again, which also narrows both values for the call.
  const hasPlace = latitude !== undefined && longitude !== undefined;
  // Only the first entry that the parser returns is used. There may be none, so the line below
  // also waits for a start; "10:00" and "20:00" read as "10:00 - 20:00" after the label.
  const hours = isClickAndCollect && store_hours ? parseStoreWorkTime(store_hours)[0] : undefined;

  return (
    <View style={tailwind`gap-6 bg-white p-4`}>
      <TitledText
        title={t("account.orderDetails.pickUpt.pickUpMethod")}
        lines={[t(`account.orderDetails.pickUpt.${isClickAndCollect ? "clickAndCollect" : "inStore"}`)]}
      />
      <TitledText
        title={t("account.orderDetails.pickUpt.pickUpLocation")}
        lines={isClickAndCollect ? [] : [t("account.orderDetails.pickUpt.parkInThePickUpArea")]}
      >
        <TouchableOpacityUnderline
          title={t("account.orderDetails.pickUpt.getDirections")}
          disabled={!hasPlace}
          onPress={() => hasPlace && void openDirectionInExternalApp(latitude, longitude)}
        />
        <Text selectable className="text-sm text-gray15">
          {[storeDetails?.name, getOrdersAddressFormat(shippingAddress, true)].filter(Boolean).join("\n")}
        </Text>
        {!!hours?.start && (
          <Text className="text-sm text-gray15">
            {`${t("account.orderDetails.pickUpt.openingHours")} ${hours.start} - ${hours.end}`}
          </Text>
        )}
        {!!phone && (
          <Chat text={t("account.orderDetails.pickUpt.storePhone")} title={phone} phoneNumber={phone} />
        )}
        <TouchableOpacityUnderline
          title={t("account.orderDetails.pickUpt.storeDetails")}
          disabled={!storeDetails}
          onPress={navigateToStoreDetails}
        />
      </TitledText>
      <TitledText
        title={t("account.orderDetails.pickUpt.pickUpName")}
        lines={[
          t("account.orderDetails.pickUpt.nameAndPhoneNumber", {
            fullName: shippingAddress?.full_name ?? "",
            phoneNumber: shippingAddress?.phone ?? "",
          }),
        ]}
      />
      <Text className="text-sm text-gray15">{t("account.orderDetails.pickUpt.note")}</Text>
      <Chat
        text={t("account.orderDetails.pickUpt.needHelp")}
        title={t("account.orderDetails.pickUpt.customerSupport")}
        // Without a number the chat would open with nobody.
        phoneNumber={phoneNumbers?.customerSupport || t("hotlinePhoneNumber")}
      />
    </View>
  );
}

type ChatProps = { text: string; title: string; phoneNumber: string };

/**
 * A text followed by a link that hands the number to the phone helper without waiting for the
 * result. The row wraps, so a long translation pushes the link onto the next line.
 */
const Chat = ({ text, title, phoneNumber }: ChatProps) => (
  <View style={tailwind`flex-row flex-wrap items-center gap-2`}>
    <Text className="text-sm text-gray15">{text}</Text>
    <TouchableOpacityUnderline title={title} onPress={() => void getCallByPhoneNumber(phoneNumber)} />
  </View>
);
