/*
 * Builds a notice from optional parts, each drawn only when its prop is set, and makes the whole
 * block pressable when there is an onPress. Its icons go by short names of their own, which a
 * table maps to a drawing of the icon set and a default colour.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { TouchableOpacity, View } from "react-native";
import type { ClassInput } from "twrnc";
import { Icon } from "../Icon/Icon";
import { Link } from "../Link/Link";
import { Text } from "../Text/Text";

/**
 * The literal types kept by as const let iconName fit the Icon component and give InfoBlockIcon
 * its names.
 */
const icons = {
  card: { iconName: "Card", colour: "text-red" },
  "delivery-package": { iconName: "DeliveryPackage", colour: "text-black" },
  "return-exchange": { iconName: "Refund", colour: "text-black" },
  "order-tracking": { iconName: "Tracking", colour: "text-black" },
  "success-check": { iconName: "CheckboxCircle", colour: "text-black" },
} as const;

export type InfoBlockIcon = keyof typeof icons;

type InfoBlockProps = {
  title?: string;
  description?: string;
  leftIcon?: InfoBlockIcon;
  leftIconStyle?: string;
  rightArrowIcon?: boolean;
  /** Any value that is set shows the link. */
  viewDetailsBtn?: unknown;
  /**
   * Left out or empty, the link says "View details", which isn't translated.
   */
  buttonText?: string;
  containerClassName?: ClassInput;
  titleStyleOverride?: ClassInput;
  descriptionStyleOverride?: ClassInput;
  buttonStyleOverride?: ClassInput;
  /**
   * Serves both the block and the link inside it; the block calls it without the press event.
   */
  onPress?: () => void;
  testID?: string;
};

/**
 * A given class replaces the default colour instead of adding to it.
 */
function LeftIcon({ name, className }: { name: InfoBlockIcon; className?: string }) {
  // The content server names icons too: an unknown one leaves its place empty.
  const icon = Object.hasOwn(icons, name) ? icons[name] : undefined;
  return (
    <View style={tailwind`mt-0.5 mr-4`}>
      {icon && <Icon iconName={icon.iconName} className={className || icon.colour} />}
    </View>
  );
}

/** A notice: an icon, a title and a few words. */
export default function InfoBlock(props: InfoBlockProps) {
  const { title, description, leftIcon, onPress } = props;
  // Built once for both cases below; only the wrapper around it differs.
  const content = (
    <View style={tailwind.style("flex-row p-5", props.containerClassName)}>
      {leftIcon && <LeftIcon name={leftIcon} className={props.leftIconStyle} />}
      <View style={tailwind`flex-1`}>
        {!!title && <Text className={["text-sm", props.titleStyleOverride]}>{title}</Text>}
        {!!description && (
          <Text className={["text-xs", title && "mt-2", props.descriptionStyleOverride]}>{description}</Text>
        )}
      </View>
      {props.rightArrowIcon && (
        <Icon iconName="ChevronRight" width={24} height={24} className="self-center text-black" />
      )}
      {!!props.viewDetailsBtn && (
        <View style={tailwind.style("ml-3", props.buttonStyleOverride)}>
          <Link title={props.buttonText || "View details"} onPress={onPress} />
        </View>
      )}
    </View>
  );

  const identity = testProperties(props.testID, true);
  // With nothing to press, a plain view keeps screen readers from announcing a button. A link can
  // still be shown then, but it has no handler.
  if (!onPress) return <View {...identity}>{content}</View>;
  return (
    <TouchableOpacity accessibilityRole="button" {...identity} activeOpacity={0.8} onPress={() => onPress()}>
      {content}
    </TouchableOpacity>
  );
}
