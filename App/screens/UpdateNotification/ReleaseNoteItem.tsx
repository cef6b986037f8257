/*
 * Draws one release note as a row. Icon, title and description may each be missing, and an empty
 * text draws nothing. The icon's column keeps its width even without an icon, so that the texts of
 * several notes line up.
 */
import { Text } from "@components/DesignSystem";
import { Icon } from "@components/DesignSystem/Icon/Icon";
import type { ReleaseNote } from "@domain/content";
import { tailwind } from "@lib/pure/tailwind";
import { Spacing } from "@themes/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

export function ReleaseNoteItem({ item }: { item: ReleaseNote }) {
  const { t } = useTranslation();
  return (
    <View style={tailwind`flex-row gap-4`}>
      <View style={tailwind`w-6`}>
        {item.iconName && <Icon iconName={item.iconName} width={Spacing[6]} height={Spacing[6]} />}
      </View>
      <View style={tailwind`shrink gap-1`}>
        {!!item.title && (
          <Text fontWeight="medium" className="text-gray17">
            {t(item.title)}
          </Text>
        )}
        {!!item.description && <Text className="text-sm text-dark3">{t(item.description)}</Text>}
      </View>
    </View>
  );
}
