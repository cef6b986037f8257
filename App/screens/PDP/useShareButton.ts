import { sharePress } from "@components/Headers/sharePress";
import { ToastHelper } from "@lib/ToastHelper";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { spendTap } from "@platform/secondTap";
import { shareLink } from "@platform/shareLink";
import type { ScreenProps } from "@routes/routeParams";
import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";

/** The header's button shares the product's page in the storefront, by its `url`. */
export function useShareButton(
  navigation: Pick<ScreenProps<"PDP">["navigation"], "isFocused">,
  url?: string | null,
) {
  const { t } = useTranslation();
  const share = useEffectEvent(async () => {
    if (!url || !navigation.isFocused()) return; // other products may lie below this one
    spendTap();
    const outcome = await shareLink(url).catch(notifyCrashMonitor);
    if (outcome === "copied") ToastHelper.success(t("share.copied"));
  });
  useEffect(() => sharePress.on("press", () => void share()), []);
}
