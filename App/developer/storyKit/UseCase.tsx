/*
 * Draws a sample in a box of its own, below a dividing line with a heading and an optional remark.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import type { PropsWithChildren } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

type UseCaseProps = PropsWithChildren<{
  text: string;
  /**
   * A missing or empty text draws no line at all.
   */
  usage?: string;
  /**
   * This and noBackground each take away a default: without them the box gets padding and a white
   * ground.
   */
  noPad?: boolean;
  noBackground?: boolean;
  containerClassName?: string;
  /**
   * Stands last in the style array and so wins over the classes, containerClassName included.
   */
  style?: StyleProp<ViewStyle>;
}>;

/** One titled sample on a story's page. */
export function UseCase(props: UseCaseProps) {
  const { text, usage, noPad, noBackground, containerClassName, style, children } = props;
  return (
    <View>
      <View style={tailwind`mx-4 mt-6 mb-3 border-t border-gray2 pt-2`}>
        <Text className="text-xs text-gray15">Use Case</Text>
        <Text role="heading" fontWeight="medium" className="text-base">
          {text}
        </Text>
        {usage ? <Text className="text-xs text-gray15">{usage}</Text> : null}
      </View>
      <View style={[tailwind.style(!noPad && "p-4", !noBackground && "bg-white", containerClassName), style]}>
        {children}
      </View>
    </View>
  );
}
