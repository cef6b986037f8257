/*
 * Turns the checkout's refusal and the bag's obstacles into a column of alerts, refusal first.
 */
import { useBag } from "@domain/bag";
import { useTranslation } from "react-i18next";
import { ErrorItem } from "./ErrorItem";

type BagErrorsProps = {
  /** What the checkout page refused the order with. */
  checkoutError: string;
  hasInvalidCoupon: boolean;
};

export function BagErrors({ checkoutError, hasInvalidCoupon }: BagErrorsProps) {
  const { t } = useTranslation();
  const { isEmpty, isLoading, hasUnavailableItems, isUnableToShip } = useBag();
  // This hides the refusal as well.
  if (isLoading || isEmpty) return null;

  // Lines that are unavailable account for the bag not shipping, so with both flags set just the
  // first is told.
  const errors = [
    checkoutError,
    hasInvalidCoupon && t("bag.errors.invalidCoupon"),
    hasUnavailableItems && t("bag.errors.unavailableItems"),
    isUnableToShip && !hasUnavailableItems && t("bag.errors.unableToShip"),
  ];
  return errors.map(
    (error) => error && <ErrorItem key={error} error={error} containerClassName="border-b border-white" />,
  );
}
