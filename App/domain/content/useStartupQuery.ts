import AppConfig, { getEnvironmentValues } from "@config/appConfig";
import { isTablet } from "@lib/isTablet";
import { useAppetize } from "@storage";
import { useQuery } from "@tanstack/react-query";
import { Platform } from "react-native";
import { remote } from "../clients/remote";

const device = Platform.OS === "android" ? "android" : isTablet ? "ipad" : "iphone";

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
        banners: { mode: isAppetize ? appetize : published, device, apiVersion: "v1_1" },
        config: {},
        screens: { data: screens },
        components: { data: components },
        contents: { data: ["faq"] },
      });
    },
  });
}
