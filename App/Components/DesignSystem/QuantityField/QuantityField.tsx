/*
 * Offers the quantities 1 to 10 in a dropdown and reports a choice to the caller, who holds the
 * quantity. A quantity outside the list is shown through an option made for it, which can't be
 * reported back.
 */
import { tailwind } from "@lib/pure/tailwind";
import { BagScreenIds } from "@lib/testIds";
import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import type { ClassInput } from "twrnc";
import { DropdownField } from "../DropdownField/DropdownField";

const optionOf = (value: number) => ({ id: String(value), label: String(value), value });
/**
 * Built once and shared, because `includes` below compares the objects themselves and not their
 * values.
 */
const options = Array.from({ length: 10 }, (_, index) => optionOf(index + 1));

type QuantityFieldProps = {
  /** May be more than can be chosen here: two bags that became one add up. */
  quantity: number;
  onQuantityChange: (quantity: number) => void;
  disabled?: boolean;
  containerClassName?: ClassInput;
};

/** How many pieces of a product. */
export function QuantityField(props: QuantityFieldProps) {
  const { quantity, onQuantityChange, disabled, containerClassName } = props;
  const { t } = useTranslation();
  // 3 finds `options[2]`; 18 finds nothing and gets an option of its own. The memo keeps that
  // option the same object until the quantity changes.
  const current = useMemo(() => options[quantity - 1] ?? optionOf(quantity), [quantity]);
  return (
    <DropdownField
      options={options}
      value={current}
      onOptionChange={(option) => option && options.includes(option) && onQuantityChange(option.value)}
      label={t("quantityAbbreviation")}
      sheetTitle={t("quantity")}
      disabled={disabled}
      containerClassName={tailwind.style("w-20", containerClassName)}
      testId={BagScreenIds.quantityProductDropdown}
    />
  );
}
