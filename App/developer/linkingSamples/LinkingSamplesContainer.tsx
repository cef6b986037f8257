import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { openUrl } from "@lib/links/openUrl";
import { useActiveEnvironment } from "@storage";
import { ScrollView } from "react-native";
import { links, type SampleLink, storefrontOf } from "./links";

const onLinkPress = ({ url }: SampleLink) => void openUrl(url);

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
