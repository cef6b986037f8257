import { getEnvironmentValues } from "@config/appConfig";
import { downloadAndShare } from "@lib/pdf/downloads";
import { ToastHelper } from "@lib/ToastHelper";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";

/** Hands the contract of the store card to the system's share sheet. */
export function useContractDownload() {
  const { t } = useTranslation();
  const [isDownloading, setIsDownloading] = useState(false);

  const isSharing = useRef(false);

  async function downloadContract() {
    if (isSharing.current) return; // a second tap, or one on the way to the sheet
    isSharing.current = true;
    let hasArrived = false;
    setIsDownloading(true);
    try {
      await downloadAndShare(getEnvironmentValues().urls.contractPdfUrl, () => {
        hasArrived = true;
        setIsDownloading(false);
      });
    } catch {
      setIsDownloading(false);
      // What comes later is a share sheet that was closed.
      if (!hasArrived) ToastHelper.error(t("generic_internal_server_error"));
    }
    isSharing.current = false;
  }

  return { downloadContract, isDownloading };
}
