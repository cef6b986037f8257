import { getEnvironmentValues } from "@config/appConfig";
import { downloadAndSharePDF } from "@lib/pdf/downloads";
import { ToastHelper } from "@lib/ToastHelper";
import { useState } from "react";
import { useTranslation } from "react-i18next";

/** Hands the contract of the store card to the system's share sheet. */
export function useContractDownload() {
  const { t } = useTranslation();
  const [isDownloading, setIsDownloading] = useState(false);

  function downloadContract() {
    let hasArrived = false;
    setIsDownloading(true);
    void downloadAndSharePDF(
      getEnvironmentValues().urls.contractPdfUrl,
      () => {
        hasArrived = true;
        setIsDownloading(false);
      },
      () => {
        setIsDownloading(false);
        // What comes later is a share sheet that was closed.
        if (!hasArrived) ToastHelper.error(t("generic_internal_server_error"));
      },
    );
  }

  return { downloadContract, isDownloading };
}
