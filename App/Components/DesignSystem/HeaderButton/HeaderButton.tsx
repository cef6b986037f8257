/*
 * Draws a header control from a table of looks: the variant picks an icon or a translated text,
 * and the same translation is its name for a screen reader. The unread count is read here for the
 * bell's label and again by the badge, through the same hook, so the spoken and the drawn number
 * agree.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Colors, Icons } from "@themes";
import type { IconComponent } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { type ColorValue, Pressable, type PressableProps, View } from "react-native";
import { Text } from "../Text/Text";
import { NotificationCounterForHeaderButton } from "./NotificationCounterForHeaderButton";
import { useUnreadCount } from "./useUnreadCount";

export type HeaderButtonVariant =
  "help" | "help-solid" | "notification" | "settings" | "edit-text" | "cancel-text";

export type HeaderButtonProps = {
  variant: HeaderButtonVariant;
  onPress?: PressableProps["onPress"];
  /** Colours the help and the notification icon; the others keep their own. */
  iconColor?: ColorValue;
  testId?: string;
};

/** An icon with the name that a screen reader says, or a text. */
type Look = { Icon?: IconComponent; takesColor?: boolean; name: string };

/**
 * Typed as partial over any string so that a lookup may miss, while satisfies still demands an
 * entry for each known variant.
 */
const looks: Partial<Record<string, Look>> = {
  help: { Icon: Icons.Help, takesColor: true, name: "credit.help.title" },
  "help-solid": { Icon: Icons.HelpSolid, name: "credit.help.title" },
  notification: { Icon: Icons.Notification, takesColor: true, name: "credit.header.notifications" },
  settings: { Icon: Icons.Settings, name: "credit.header.settings" },
  "edit-text": { name: "credit.header.edit" },
  "cancel-text": { name: "credit.header.cancel" },
} satisfies Record<HeaderButtonVariant, Look>;

export function HeaderButton({ variant, onPress, iconColor = Colors.black, testId }: HeaderButtonProps) {
  const { t } = useTranslation();
  // Hooks can't be called conditionally, so this runs for the other variants too, though only the
  // bell uses it.
  const unread = useUnreadCount();
  // Delivered components may know variants that this version doesn't.
  const { Icon, takesColor, name } = looks[variant] ?? {};
  // An unknown variant has no name, so neither icon nor text is drawn, but the pressable remains.
  const text = name && t(name);
  const isNotification = variant === "notification";

  // With 7 unread the bell's label ends in ", 7"; with none, unread is undefined and the plain
  // name is said.
  return (
    <Pressable
      role="button"
      accessibilityLabel={isNotification && unread ? `${text}, ${unread}` : text}
      {...testProperties(testId)}
      onPress={onPress}
      style={tailwind`-m-3 p-3`} // Wide enough for a finger, without moving the neighbours.
    >
      <View>
        {Icon && <Icon color={takesColor ? iconColor : undefined} />}
        {!Icon && !!text && (
          <Text maxFontSizeMultiplier={1.3} className="text-sm capitalize">
            {text}
          </Text>
        )}
        {isNotification && <NotificationCounterForHeaderButton />}
      </View>
    </Pressable>
  );
}
