/*
 * Puts a title beside the header's back arrow, before the screen is painted.
 */
import type { ScreenProps } from "@navigation/routeParams";
import { useLayoutEffect } from "react";
import { useTranslation } from "react-i18next";

type Navigation = ScreenProps<"Benefits" | "BenefitsDetail">["navigation"];

/** Names the screen that the header's back button leads to. */
export function useBackLabel(navigation: Pick<Navigation, "setOptions">, label?: string) {
  const { t } = useTranslation();
  // With `||` an empty label falls back to the translation too, not just a missing one.
  const headerBackTitle = label || t("credit.header.back");
  useLayoutEffect(() => navigation.setOptions({ headerBackTitle }), [navigation, headerBackTitle]);
}
