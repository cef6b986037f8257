/*
 * Floats a dark bar with three equal buttons over the bottom of its parent. It knows nothing of
 * which messages are selected: the callbacks carry no ids, so the caller has to keep the selection
 * and apply the action to it.
 */
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Pressable } from "../DesignSystem/Pressable/Pressable";
import { Text } from "../DesignSystem/Text/Text";

type NotificationFloatingActionsProps = {
  onSelectAll: () => void;
  onDelete: () => void;
  onMarkAsRead: () => void;
};

/** What can be done with several messages at once. */
export function NotificationFloatingActions(props: NotificationFloatingActionsProps) {
  const { t } = useTranslation();
  // Each key is both the translation key of the label and the React key of the button, and the
  // order written here is the order on screen.
  const actions = {
    "credit.actions.selectAll": props.onSelectAll,
    "credit.actions.delete": props.onDelete,
    "credit.actions.markAsRead": props.onMarkAsRead,
  };
  return (
    <View
      role="toolbar"
      style={tailwind`absolute bottom-6 w-4/5 max-w-[480px] flex-row self-center rounded-full bg-black/80 px-4`}
    >
      {Object.entries(actions).map(([name, onPress]) => (
        <Pressable
          activeOpacity={1}
          key={name}
          hitSlop={{ top: 8, bottom: 8 }}
          onPress={onPress}
          style={tailwind`min-h-10 flex-1 items-center justify-center px-1 py-1.5`}
        >
          {/* Three share the width. */}
          <Text maxFontSizeMultiplier={1.3} className="text-center text-xs text-white">
            {t(name)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}
