/*
 * Shows an order's total in a header that unfolds the sums behind it. Whether it is open is held
 * twice, in React state for the icon and the accessibility state, and in a shared value for the
 * animated panel; one handler changes both. The rows get texts that are already formatted, and a
 * row without text doesn't appear.
 */
import { formatPrice } from "@lib/pure/amounts/formatPrice";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes/Icons";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Pressable, View } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { CollapsableView } from "../../DesignSystem/CollapsableView/CollapsableView";
import { Text } from "../../DesignSystem/Text/Text";

/**
 * Null stands for an unknown amount. The default below turns undefined into null as well, so the
 * formatter is given either a number or null.
 */
type Amount = number | null;

/** What the shop doesn't say is no amount of nothing. */
const format = (amount: Amount = null) => formatPrice(amount);

type OrderSummaryDetailsProps = {
  /**
   * The amounts differ in what a 0 does: the discount's row goes, shipping reads as free, and
   * subtotal, tax and total are formatted like any other number. Missing shipping reads as free
   * too.
   */
  data: { subtotal?: Amount; discount?: Amount; shipping?: Amount; tax?: Amount; estimatedTotal?: Amount };
};

/** What an order cost; how it adds up shows on a press. */
export function OrderSummaryDetails({ data }: OrderSummaryDetailsProps) {
  const { subtotal, discount, shipping, tax, estimatedTotal } = data;
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  // Starts as true to match isOpen being false: the two have to stay opposites.
  const collapsed = useSharedValue(true);
  // isOpen still has its old value here, and the old "open" is the new "collapsed". From closed,
  // collapsed becomes false and isOpen true.
  const toggle = () => {
    collapsed.set(isOpen);
    setOpen(!isOpen);
  };
  // Used twice, in the header that stays in view and in the last row of the panel.
  const total = format(estimatedTotal);
  const Sign = isOpen ? Icons.Minus : Icons.Plus;

  return (
    <View style={tailwind`bg-white`}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={tailwind`min-h-14 flex-row items-center justify-between gap-4 px-4 py-3`}
        {...testProperties("order-details-summary-header")}
      >
        <Text fontWeight="medium" className="shrink">
          {t("account.orderDetails.orderSummary", { total })}
        </Text>
        <View {...testProperties(`order-details-header-${isOpen ? "minus" : "plus"}-icon`)}>
          <Sign />
        </View>
      </Pressable>
      <CollapsableView collapsed={collapsed} duration={500} {...testProperties("order-details-content")}>
        <View style={tailwind`px-4 pb-4`}>
          <Row label={t("account.orderDetails.subtotal")} value={format(subtotal)} />
          {!!discount && <Row label={t("account.orderDetails.discount")} value={formatPrice(discount)} />}
          <Row
            label={t("account.orderDetails.shipping")}
            value={shipping ? formatPrice(shipping) : t("account.orderDetails.free")}
          />
          <Row label={t("account.orderDetails.tax")} value={format(tax)} />
          <View style={tailwind`mb-4 mt-1 h-px bg-border`} />
          <Row isTotal label={t("account.orderDetails.estimatedTotal")} value={total} />
        </View>
      </CollapsableView>
    </View>
  );
}

type RowProps = { label: string; value?: string; isTotal?: boolean };

/**
 * The total's row stands out by its heavier text, and as the last one it has no margin below.
 */
function Row({ label, value, isTotal = false }: RowProps) {
  // An empty text hides the row as undefined does, so an amount that formats to nothing leaves no
  // bare label.
  if (!value) return null;
  const fontWeight = isTotal ? "medium" : "regular";
  return (
    <View style={tailwind.style("flex-row justify-between gap-4", !isTotal && "mb-3")}>
      <Text fontWeight={fontWeight} className="text-gray15">
        {label}
      </Text>
      <Text fontWeight={fontWeight}>{value}</Text>
    </View>
  );
}
