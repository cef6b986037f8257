import { useLayoutEffect } from "react";
import { useTranslation } from "react-i18next";

type Navigation = { setOptions(options: { headerBackTitle: string }): void };

/** Names the screen that the header's back button leads to. */
export function useBackLabel(navigation: Navigation, label?: string) {
  const { t } = useTranslation();
  const headerBackTitle = label || t("credit.header.back");
  useLayoutEffect(() => navigation.setOptions({ headerBackTitle }), [navigation, headerBackTitle]);
}
