import { startTrace, TraceName } from "@analytics/traces";
import { isNotFound } from "@domain/clients/shopFailures";
import { useGetProductQuery } from "@domain/graphql/documents.generated";
import { ToastHelper } from "@lib/ToastHelper";
import { useIsFocused } from "@react-navigation/native";
import type { ScreenProps } from "@routes/routeParams";
import { useEffect, useEffectEvent, useRef } from "react";
import { useTranslation } from "react-i18next";

/** Loads the product of a screen, and leaves the screen when there is none. */
export function useProduct(id: string, navigation: Pick<ScreenProps<"PDP">["navigation"], "goBack">) {
  const { t } = useTranslation();
  const trace = useRef<ReturnType<typeof startTrace>>(undefined);
  useEffect(() => {
    trace.current = startTrace(TraceName.PDP);
  }, []);
  const endTrace = () => {
    void trace.current?.then((running) => running.stop());
    trace.current = undefined;
  };

  const result = useGetProductQuery({
    variables: { input: { id } },
    fetchPolicy: "cache-and-network", // the price may be another one since the last look
    onCompleted: endTrace,
    onError: endTrace,
  });
  const { loading, error, refetch } = result;

  const leave = useEffectEvent(() => {
    ToastHelper.error(t("pdp.productNotFound"));
    navigation.goBack();
  });
  // It may have gone while another screen lies over this one, which that would close.
  const isToLeave = useIsFocused() && !loading && isNotFound(error);
  useEffect(() => {
    if (isToLeave) leave();
  }, [isToLeave]);
  // A product that is there stays when it can't be had again.
  const data = result.dataState === "complete" ? result.data : result.previousData;
  return {
    product: data?.getProduct,
    loading,
    /** The server could not be asked. */
    failure: isNotFound(error) ? undefined : error,
    retry: () => void refetch().catch(() => {}),
  };
}
