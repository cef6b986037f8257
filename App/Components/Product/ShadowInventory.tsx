import { tailwind } from "@lib/pure/tailwind";
import { Trans } from "react-i18next";
import { View } from "react-native";
import { Icon } from "../DesignSystem/Icon/Icon";
import { Text } from "../DesignSystem/Text/Text";

/** Tells how few units are left. */
export const ShadowInventory = ({ count }: { count?: number | null }) => (
  <View style={tailwind`flex-row items-center`}>
    <Icon iconName="Info" className="text-blue" />
    <Text className="my-2 ml-2 flex-1">
      <Trans
        i18nKey="shadowInventory.info"
        values={{ count }}
        components={{ bold: <Text fontWeight="medium" /> }}
      />
    </Text>
  </View>
);
