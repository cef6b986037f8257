/*
 * Heads an order's details with its number, type, status, date and ticket number. The order type
 * drives the rest: it picks the text below the number and, unless the order was bought online,
 * adds a link to the details and the name of the store. The caller passes texts that are ready to
 * show, apart from the status, which is put in capitals here.
 */
import { ORDER_TYPE } from "@domain/orders/orderType";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { MatchKeyValueComponent } from "../../DesignSystem/MatchKeyValueComponent/MatchKeyValueComponent";
import { Text } from "../../DesignSystem/Text/Text";
import { TouchableOpacityUnderline } from "../../DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";

type OrderStatusInfoProps = {
  orderNumber: string;
  type?: ORDER_TYPE;
  /**
   * Shown only for an order that is collected, and handed on as it is, even when undefined.
   */
  storeName?: string;
  status: string;
  placed: string;
  ticketNumber: string;
  onPressSeeDetails: () => void;
};

/**
 * Each order type needs an entry: the lookup below indexes with whatever type comes in, and a
 * missing one would pass undefined to t.
 */
const typeTexts = {
  [ORDER_TYPE.STORE_PICK_UP]: "account.orderDetails.inStorePurchase",
  [ORDER_TYPE.CLICK_AND_COLLECT]: "account.orderDetails.clickAndCollect",
  [ORDER_TYPE.ONLINE_PURCHASE]: "account.orderDetails.onlinePurchase",
};

export function OrderStatusInfo({
  orderNumber,
  type,
  storeName,
  status,
  placed,
  ticketNumber,
  onPressSeeDetails,
}: OrderStatusInfoProps) {
  const { t } = useTranslation();
  // An order of unknown type counts as not collected, so it shows no type, link or store. The
  // comparison with undefined keeps a type whose value might be 0 from being taken for a missing
  // one.
  const isCollected = type !== undefined && type !== ORDER_TYPE.ONLINE_PURCHASE;
  return (
    <View style={tailwind`bg-white p-4`}>
      <Text fontWeight="medium" selectable className="mb-2">
        {t("account.orderDetails.orderNumber", { orderNumber })}
      </Text>
      {type !== undefined && <Text>{t(typeTexts[type])}</Text>}
      {isCollected && (
        <TouchableOpacityUnderline
          title={t("account.orderDetails.type.seeDetails")}
          onPress={onPressSeeDetails}
          className="mt-2"
        />
      )}
      <View style={tailwind`my-4 h-px bg-border`} />
      <MatchKeyValueComponent label={t("account.orderDetails.status")} value={status.toUpperCase()} />
      <MatchKeyValueComponent label={t("account.orderDetails.placed")} value={placed} />
      {isCollected && (
        <MatchKeyValueComponent label={t("account.orderDetails.pickingUpFrom")} value={storeName} />
      )}
      <MatchKeyValueComponent
        label={t("account.orderDetails.ticketNumber")}
        value={ticketNumber}
        disableBottomSpase
      />
    </View>
  );
}
