import { ProductAvailabilityEnum } from "@domain/product/ProductAvailabilityEnum";
import { isSoldOut } from "@domain/product/stock";
import { CommonIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import type { ClassInput } from "twrnc";
import { Text } from "../DesignSystem/Text/Text";

type AvailabilityProps = {
  data?: { type?: string | null; ats?: number | null } | null;
  forceOutOfStock?: boolean;
  /** The shopper hasn't chosen a variant yet: there is nothing to tell. */
  isMaster?: boolean;
  /** What stands below it is there to choose from: a choice that has something to tell must not move it. */
  keepsLine?: boolean;
  textClassName?: ClassInput;
};

/** Tells that a product is sold out or that few are left; silent when there are plenty. */
export function Availability({
  data,
  forceOutOfStock = false,
  isMaster = false,
  keepsLine = false,
  textClassName,
}: AvailabilityProps) {
  const { t } = useTranslation();
  const { OUT_OF_STOCK, LOW_STOCK } = ProductAvailabilityEnum;
  const isOut = forceOutOfStock || isSoldOut(data);
  if (isMaster || !(isOut || data?.type === LOW_STOCK)) {
    return keepsLine && <Text className={["mb-4", textClassName]}>{"\u00a0"}</Text>;
  }
  return (
    <Text
      className={["mb-4 text-service-error", textClassName]}
      {...testProperties(CommonIds.productAvailability)}
    >
      {t(`productAvailability.${isOut ? OUT_OF_STOCK : LOW_STOCK}`)}
    </Text>
  );
}
