/*
 * Lays the unread count over the top right corner of its parent, letting touches through to the
 * button beneath.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { Text } from "../Text/Text";
import { HeaderButtonStyles } from "./HeaderButtonStyles";
import { useUnreadCount } from "./useUnreadCount";

export function NotificationCounterForHeaderButton() {
  const count = useUnreadCount();
  // The hook gives undefined for zero, so no empty pill is left behind.
  if (!count) return null;
  return (
    <View
      pointerEvents="none"
      style={[tailwind`absolute top-0 right-0`, HeaderButtonStyles.notificationContainer]}
    >
      <Text
        className="text-[10px] leading-[14px]"
        numberOfLines={1}
        ellipsizeMode="clip"
        maxFontSizeMultiplier={1}
      >
        {count}
      </Text>
    </View>
  );
}
