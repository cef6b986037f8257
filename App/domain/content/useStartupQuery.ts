import AppConfig, { getEnvironmentValues } from "@config/appConfig";
import { useAppetize } from "@storage";
import { useQuery } from "@tanstack/react-query";
import { Platform } from "react-native";
import { remote } from "../clients/remote";
import { bannerDevice } from "./banners";

/** Asks for the whole content once at the start, so that the content server has it at hand for the screens. */
export function useStartupQuery() {
  const [preview] = useAppetize();
  const isAppetize = preview?.isAppetize;
  return useQuery({
    queryKey: ["startup", isAppetize],
    queryFn() {
      const { screens, components } = getEnvironmentValues().remote;
      const { appetize, remote: published } = AppConfig.bannerMode;
      return remote.getStartupData({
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
