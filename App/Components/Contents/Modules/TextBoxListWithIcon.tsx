/*
 * Lists rows with an icon, a title and a description. The gap of one pixel lets the container's
 * background show between the white rows as a dividing line. A missing list leaves an empty
 * container.
 */
import { tailwind } from "@lib/pure/tailwind";
import type { IconName } from "@themes/Icons";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Icon } from "../../DesignSystem/Icon/Icon";
import { Copy } from "../shared/Copy";
import { OptionalPressable } from "../shared/OptionalPressable";

/**
 * Without an iconName the row shows the "Promo" icon.
 */
type Row = { iconName?: IconName; title?: string; description?: string; cta_url?: string };

type TextBoxListWithIconProps = {
  items: Row[];
  containerClassName?: ClassInput;
  /**
   * Makes all rows pressable, including those without a cta_url, which hand over undefined.
   * Without it no row gets a press handler.
   */
  onPress?: (url?: string) => void;
};

export const TextBoxListWithIcon = ({ items, containerClassName, onPress }: TextBoxListWithIconProps) => (
  <View style={tailwind.style("gap-px bg-background", containerClassName)}>
    {items?.map(({ iconName, title, description, cta_url }, index) => (
      <OptionalPressable
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is nothing but its place
        key={index}
        onPress={onPress && (() => onPress(cta_url))}
        style={tailwind`min-h-[72px] flex-row items-center gap-3.5 bg-white p-4`}
      >
        <Icon iconName={iconName || "Promo"} />
        <View style={tailwind`flex-1`}>
          <Copy look="body" className="uppercase">
            {title}
          </Copy>
          <Copy look="body" className="mt-1 text-gray15 text-xs">
            {description}
          </Copy>
        </View>
      </OptionalPressable>
    ))}
  </View>
);
