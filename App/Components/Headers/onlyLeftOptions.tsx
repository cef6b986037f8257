import type { StackNavigationOptions } from "@react-navigation/stack";
import { Colors } from "@themes";
import { BackButton } from "./HeaderElements";
import { HeaderStyles } from "./HeaderStyles";
import { TwoLineTitle } from "./TwoLineTitle";

/** A header with a title and the way back. */
export const onlyLeftOptions: StackNavigationOptions = {
  headerTitle: (props) => <TwoLineTitle {...props} />,
  headerTitleStyle: HeaderStyles.title,
  headerStyle: HeaderStyles.header,
  headerTitleAlign: "center",
  // The navigator leaves a long title less room beside the button than the button takes.
  headerTitleContainerStyle: { paddingHorizontal: 16 },
  headerBackButtonDisplayMode: "minimal",
  headerLeft: () => <BackButton tintColor={Colors.black} />,
};
