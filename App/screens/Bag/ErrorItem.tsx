/*
 * Draws one message in an alert role, so that screen readers can announce it; the caller's classes
 * follow the base ones and can add a border, as BagErrors does.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import type { ClassInput } from "twrnc";

type ErrorItemProps = { error: string; containerClassName?: ClassInput };

/** Something in the bag keeps the shopper from paying. */
export const ErrorItem = ({ error, containerClassName }: ErrorItemProps) => (
  <View role="alert" style={tailwind.style("bg-error-light p-4", containerClassName)}>
    <Text className="text-sm text-service-error">{error}</Text>
  </View>
);
