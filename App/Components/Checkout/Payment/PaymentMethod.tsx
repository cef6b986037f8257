/*
 * Draws one way to pay, either as a bordered row or as a plain link, and reports a press with the
 * option's id. The id decides between the two looks, while the picture and the press handling are
 * built once and shared by both. It keeps no state, so showing that something was chosen is up to
 * the owner.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { type ColorValue, Image, type ImageSourcePropType, TouchableOpacity, View } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";

export type PaymentMethodOption = {
  /** "gift-card" looks like a link, whatever its colours. */
  id: string;
  title: string;
  subTitle?: string;
  img?: ImageSourcePropType;
  background?: ColorValue;
  borderColor?: ColorValue;
  /** Behind the picture. */
  iconBackground?: ColorValue;
};

type PaymentMethodProps = PaymentMethodOption & { onPress?: (id: string) => void };

/** A way to pay, to be chosen. */
export function PaymentMethod(props: PaymentMethodProps) {
  const { id, title, subTitle, img, background, borderColor = Colors.gray5, iconBackground, onPress } = props;
  // The link has no place for a subTitle: one that comes with this id isn't shown.
  const isLink = id === "gift-card";
  // Stays undefined without an img, so the row below leaves out the round backing too instead of
  // drawing an empty disc. The tint replaces the picture's own colours.
  const picture = img && (
    <Image
      source={img}
      tintColor={isLink ? Colors.grey : Colors.white}
      resizeMode="contain"
      style={tailwind`h-6 w-6`}
    />
  );
  // The wrapper makes the callback receive the id rather than the press event; without onPress a
  // press does nothing.
  const touchable = { accessibilityRole: "button", onPress: () => onPress?.(id) } as const;

  if (isLink) {
    return (
      <TouchableOpacity {...touchable} style={tailwind`min-h-11 flex-row items-center gap-2 self-start`}>
        {picture}
        <Text className="text-[13px]">{title}</Text>
      </TouchableOpacity>
    );
  }
  return (
    <TouchableOpacity
      {...touchable}
      style={[
        tailwind`min-h-[67px] w-full flex-row items-center gap-4 rounded border px-4 py-[10px]`,
        { borderColor, backgroundColor: background },
      ]}
    >
      {picture && (
        <View
          style={[
            tailwind`h-[45px] w-[45px] items-center justify-center rounded-full`,
            { backgroundColor: iconBackground },
          ]}
        >
          {picture}
        </View>
      )}
      <View style={tailwind`flex-1`}>
        <Text className="text-[17px]">{title}</Text>
        {!!subTitle && <Text className="text-[13px]">{subTitle}</Text>}
      </View>
    </TouchableOpacity>
  );
}
