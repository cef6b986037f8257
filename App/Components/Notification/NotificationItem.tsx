/*
 * Draws one message with its title, its age and a mark for being unread. The row keeps no state:
 * edit mode decides whether a press goes to onPress or to onSelect, and the caller passes the
 * result back in. Its role changes along with that, from a link to a checkbox, so that screen
 * readers announce what a press will do.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import type { MessageCenterMessage } from "@platform/push.types";
import { useTranslation } from "react-i18next";
import { Pressable, View } from "react-native";
import { Icon } from "../DesignSystem/Icon/Icon";
import { Text } from "../DesignSystem/Text/Text";
import { formatTimeAgo } from "./formatTimeAgo";

type NotificationItemProps = {
  data: MessageCenterMessage;
  edit: boolean;
  /**
   * Has no visible effect outside edit mode.
   */
  selected: boolean;
  onPress: () => void;
  /**
   * Gets the state wanted after the press, not the present one: a press on an unselected row
   * passes true.
   */
  onSelect: (selected: boolean) => void;
};

/** A message in the list: a press opens it or, in edit mode, selects it. */
export function NotificationItem({ data, edit, selected, onPress, onSelect }: NotificationItemProps) {
  const { t } = useTranslation();
  // The side strip and the read mark turn white on the white row instead of going away, so the
  // text does not shift when a message is selected or read. Only an unread mark has a label, as a
  // read one has nothing to tell.
  return (
    <Pressable
      {...(edit ? { role: "checkbox", "aria-checked": selected } : { role: "link" })}
      onPress={() => (edit ? onSelect(!selected) : onPress())}
      style={tailwind`flex-row bg-white`}
      {...testProperties("notification-item-touchable")}
    >
      <View
        style={tailwind.style("w-[2px]", edit && selected ? "bg-accent" : "bg-white")}
        {...testProperties("notification-item-selected-indicator")}
      />
      <View
        style={tailwind`flex-1 flex-row items-center gap-3 px-3 py-4`}
        {...testProperties("notification-item")}
      >
        {edit && (
          <View
            style={tailwind.style(
              "h-5 w-5 items-center justify-center rounded-full",
              selected ? "bg-black" : "border bg-white",
            )}
            {...testProperties("notification-item-checkbox")}
          >
            {selected && <Icon iconName="CheckMark" className="h-4 w-4 text-white" />}
          </View>
        )}
        <View
          {...(!data.isRead && { role: "img", "aria-label": t("notifications.unread") })}
          style={tailwind.style("h-1.5 w-1.5 rounded-full", data.isRead ? "bg-white" : "bg-accent")}
          {...testProperties("notification-item-read-indicator")}
        />
        <View style={tailwind`flex-1 gap-1`}>
          <Text fontWeight={data.isRead ? "regular" : "medium"}>{data.title}</Text>
          <Text className="text-xs text-gray15" {...testProperties("notification-item-date")}>
            {formatTimeAgo(data.sentDate)}
          </Text>
        </View>
      </View>
    </Pressable>
  );
}
