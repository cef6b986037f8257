/*
 * Draws one service row, an icon and a translated text whose look follows from the row's type. A
 * "phone" row is wrapped in a link that opens the hotline in WhatsApp; the others are returned as
 * they are and can't be pressed.
 */
import type { CustomerServiceRow } from "@domain/content/screenReaders";
import { useOpenHotlineWhatsapp } from "@hooks/useOpenWhatsappByPhoneNumber";
import { tailwind } from "@lib/pure/tailwind";
import { BagScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Icon } from "../DesignSystem/Icon/Icon";
import { Pressable } from "../DesignSystem/Pressable/Pressable";
import { Text } from "../DesignSystem/Text/Text";

/**
 * From the icon names in the content to those of Icon; a new name in the content needs an entry
 * here.
 */
const icons = { "delivery-package": "Delivery", shield: "Shield", "mobile-phone": "MobilePhone" } as const;

/** Any other type is the plain text. */
const looks = new Map([
  ["primary", "text-xs text-gray15"],
  ["secondary", "text-xs"],
  ["title", "text-sm uppercase"],
  ["phone", "text-xs uppercase underline"],
]);

type CustomerServiceContentItemProps = { item: CustomerServiceRow; containerClassName?: ClassInput };

export function CustomerServiceContentItem({ item, containerClassName }: CustomerServiceContentItemProps) {
  const { t } = useTranslation();
  // Called for each type of row, though just "phone" uses it: hooks must run in the same order on
  // every render, so this can't move below the early return.
  const openHotline = useOpenHotlineWhatsapp();
  const { type = "primary", iconName, text, textColor } = item;
  // The icon's column keeps its width without an icon, so that the texts of all rows start at the
  // same place.
  const row = (
    <View style={tailwind.style("flex-row items-center", containerClassName)}>
      <View style={tailwind`mr-3 w-6 items-center`}>
        {iconName && <Icon iconName={icons[iconName]} width={24} height={24} />}
      </View>
      <Text className={["shrink", looks.get(type), textColor]}>{t(text)}</Text>
    </View>
  );
  if (type !== "phone") return row;

  return (
    <Pressable
      accessibilityRole="link"
      onPress={openHotline}
      {...testProperties(BagScreenIds.customerPhoneServiceAction, true)}
    >
      {row}
    </Pressable>
  );
}
