/*
 * Builds the navigator options of a header that shows no text of its own title: a back button at
 * the left, a help button at the right. The caller passes in the navigation object because the
 * help button dispatches through it; the back button gets nothing here but the tint.
 */
import { CommonActions, type NavigationProp, type ParamListBase } from "@react-navigation/native";
import type { StackNavigationOptions } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import { Colors } from "@themes";
import { CreditHeaderRightButtons } from "../DesignSystem/HeaderButton/CreditHeaderRightButtons";
import { HeaderStyles } from ".";
import { BackButton } from "./HeaderElements";
import { TitleIfAny } from "./TitleIfAny";

type HeaderProps = { navigation: Pick<NavigationProp<ParamListBase>, "dispatch"> };

/** For the door of the store-card section. */
export const creditLoginHeader = ({ navigation }: HeaderProps): StackNavigationOptions => ({
  title: "",
  headerTitle: TitleIfAny,
  headerTitleAlign: "left",
  headerStyle: { ...HeaderStyles.header, backgroundColor: Colors.tabLabelSelectedText },
  headerShadowVisible: false,
  headerTintColor: Colors.white,
  headerLeft: ({ tintColor }) => <BackButton tintColor={tintColor} />,
  headerRight: () => (
    <CreditHeaderRightButtons
      buttons={[
        {
          variant: "help",
          iconColor: Colors.white,
          // An action from `CommonActions` is a plain object, so `dispatch` is the one method that
          // `HeaderProps` has to ask for.
          onPress: () => navigation.dispatch(CommonActions.navigate(Routes.Help)),
        },
      ]}
    />
  ),
});
