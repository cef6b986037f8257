/*
 * Two page frames for stories, one scrolling and one not, whose defaults give way to the caller's
 * props.
 */
import { tailwind } from "@lib/pure/tailwind";
import { ScrollView, type ScrollViewProps, View, type ViewProps } from "react-native";

export function Story(props: ScrollViewProps) {
  return (
    <View style={tailwind`flex-1 bg-background`}>
      <ScrollView keyboardShouldPersistTaps="handled" {...props} />
    </View>
  );
}

/** For components that scroll by themselves. */
export function NonScrollingStory({ style, ...props }: ViewProps) {
  // Taken out of the other props, style adds to the background classes instead of replacing them.
  return <View style={[tailwind`flex-1 bg-background`, style]} {...props} />;
}
