import { tailwind } from "@lib/tailwind";
import { useTranslation } from "react-i18next";
import type { ClassInput } from "twrnc";
import { DropdownField } from "../DropdownField/DropdownField";

const options = Array.from({ length: 10 }, (_, index) => {
  const digits = String(index + 1);
  return { id: digits, label: digits, value: index + 1 };
});

type QuantityFieldProps = {
  quantity: number;
  /** Gets nothing when the shopper confirmed without a choice. */
  onQuantityChange: (quantity: number | undefined) => void;
  disabled?: boolean;
  containerClassName?: ClassInput;
};

/** How many pieces of a product. */
export function QuantityField(props: QuantityFieldProps) {
  const { quantity, onQuantityChange, disabled, containerClassName } = props;
  const { t } = useTranslation();
  return (
    <DropdownField
      options={options}
      value={options.find(({ value }) => value === quantity)}
      onOptionChange={(option) => onQuantityChange(option?.value)}
      label={t("quantityAbbreviation")}
      sheetTitle={t("quantity")}
      disabled={disabled}
      containerClassName={tailwind.style("w-20", containerClassName)}
      testId="bag-product-quantity-dropdown"
    />
  );
}
