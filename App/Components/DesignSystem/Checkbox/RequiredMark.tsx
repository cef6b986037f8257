import { View } from "react-native";
import { Icon } from "../Icon/Icon";

/** The dot stands where the words end, at their height. */
const raised = { marginLeft: 2, transform: [{ translateY: -6 }] };

/** Behind the label of a choice that has to be made. */
export const RequiredMark = ({ error = false, testID }: { error?: boolean; testID?: string }) => (
  <View aria-hidden style={raised}>
    <Icon iconName="RequiredDot" className={error ? "text-error" : "text-accent"} testID={testID} />
  </View>
);
