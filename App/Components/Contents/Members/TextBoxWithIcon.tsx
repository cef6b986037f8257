/*
 * Sets an icon beside a title and a subtitle, in a row whose wrapper gets `onPress`.
 */
import { tailwind } from "@lib/pure/tailwind";
import type { ReactNode } from "react";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Copy } from "../shared/Copy";
import { OptionalPressable } from "../shared/OptionalPressable";

type TextBoxWithIconProps = {
  /**
   * Drawn as it is given. Without one the texts take up the whole row, as the gap applies only
   * between children.
   */
  icon?: ReactNode;
  title?: string;
  /** Draws a rule under the title. */
  underline?: boolean;
  subtitle?: string;
  onPress?: () => void;
  containerClassName?: ClassInput;
  titleClassName?: ClassInput;
  subtitleClassName?: ClassInput;
};

/**
 * The rule needs a title as well as `underline`, or it would stand under nothing. `flex-1` keeps
 * the texts to the width that the icon leaves, so long ones don't run past the edge.
 */
export const TextBoxWithIcon = ({
  icon,
  title,
  underline = false,
  subtitle,
  onPress,
  containerClassName,
  titleClassName,
  subtitleClassName,
}: TextBoxWithIconProps) => (
  <OptionalPressable
    onPress={onPress}
    style={tailwind.style("mx-4 mb-0.5 flex-row gap-3 bg-white p-4", containerClassName)}
  >
    {icon}
    <View style={tailwind`flex-1`}>
      <Copy look="title" className={["text-sm", titleClassName]}>
        {title}
      </Copy>
      {underline && !!title && <View style={tailwind`ml-6 h-px w-[170px] bg-black`} />}
      <Copy look="body" className={["text-xs text-gray15", subtitleClassName]}>
        {subtitle}
      </Copy>
    </View>
  </OptionalPressable>
);
