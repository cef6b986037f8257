/*
 * The building blocks the order's summaries share: a labelled row, a block's heading and a thin
 * dividing line.
 */
import { tailwind } from "@lib/pure/tailwind";
import { type StyleProp, type TextStyle, View } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";

/**
 * A row without a `value` keeps its label and its place. `valueStyle` is laid over the value
 * alone, as for a discount in the error colour.
 */
type DetailRowProps = { label: string; value?: string; valueStyle?: StyleProp<TextStyle> };

/** A fact of an order beside what it is called. */
export const DetailRow = ({ label, value, valueStyle }: DetailRowProps) => (
  <View style={tailwind`mb-2 flex-row gap-2`}>
    <Text className="min-w-[35%] max-w-[50%] text-sm text-gray15">{label}</Text>
    <Text className="flex-1 text-sm" style={valueStyle}>
      {value}
    </Text>
  </View>
);

export const BlockTitle = ({ title }: { title: string }) => (
  <Text role="heading" fontWeight="medium" className="mb-3 text-base">
    {title}
  </Text>
);

export const Rule = () => <View style={tailwind`my-2 h-px bg-border`} />;
