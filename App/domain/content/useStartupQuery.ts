import AppConfig, { getEnvironmentValues } from "@config/appConfig";
import { useAppetize } from "@storage";
import { useQuery } from "@tanstack/react-query";
import { Platform } from "react-native";
import { RemoteConnector } from "../clients/RemoteConnector";
import { remoteConnectorOption } from "../clients/remote";
import { whenQuiet } from "../whenQuiet";
import { bannerDevice } from "./banners";

/** A browser keeps six connections to a server: what the shopper asks for meanwhile finds the others free. */
const PLACES = 2;

/**
 * Asks for the whole content once at the start, so that the content server has it at hand for the screens. No
 * screen waits for it, so it comes after all that they ask for.
 */
export function useStartupQuery() {
  const [preview] = useAppetize();
  const isAppetize = preview?.isAppetize;
  return useQuery({
    queryKey: ["startup", isAppetize],
    meta: { patient: true },
    async queryFn() {
      await whenQuiet();
      const { screens, components } = getEnvironmentValues().remote;
      const { appetize, remote: published } = AppConfig.bannerMode;
      return new RemoteConnector({ ...remoteConnectorOption(), places: PLACES }).getStartupData({
        platform: Platform.OS,
        banners: { mode: isAppetize ? appetize : published, device: bannerDevice, apiVersion: "v1_1" },
        config: {},
        screens: { data: screens },
        components: { data: components },
        contents: { data: ["faq"] },
      });
    },
  });
}
