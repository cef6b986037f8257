import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { openUrl } from "@lib/links/openUrl";
import { openAppLink } from "@routes/linking/openAppLink";
import { LINKING_PREFIXES } from "@routes/linking/urlToPath";
import { useActiveEnvironment } from "@storage";
import { Platform, ScrollView } from "react-native";
import { links, type SampleLink, storefrontOf } from "./links";

/** A browser knows nothing of the app's own scheme. */
const isForAppAlone = (url: string) => Platform.OS === "web" && url.startsWith(`${LINKING_PREFIXES[0]}`);

const onLinkPress = ({ url }: SampleLink) => void (isForAppAlone(url) ? openAppLink(url) : openUrl(url));

/** Hands links to the system, which gives them back to the app when it should handle them. */
export function LinkingSamplesContainer() {
  const [environment] = useActiveEnvironment();
  return (
    <ScreenView>
      <ScrollView>
        {links(storefrontOf(environment)).map((link) => (
          <Text key={link.name} onPress={() => onLinkPress(link)} className="p-4">
            {link.name}: {link.url}
          </Text>
        ))}
      </ScrollView>
    </ScreenView>
  );
}
