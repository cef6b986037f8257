import { createStackNavigator } from "@react-navigation/stack";
import { creditHelpConfig, creditStackHeaderOptions } from "../headers";
import { PlaceholderScreen } from "../PlaceholderScreen";
import { Routes } from "../RootNavigation";
import type { HelpParams } from "../routeParams";
import { cardHeader } from "./cardHeader";

const { Group, Screen } = createStackNavigator<HelpParams>();

/** Where the buttons of the store-card headers lead: in every stack of the section, so that the tab stays. */
export const helpScreens = (
  <Group>
    <Screen
      name={Routes.Notifications}
      component={PlaceholderScreen}
      options={() => creditStackHeaderOptions({ backButtonLikeBack: true })}
    />
    <Screen
      name={Routes.Help}
      component={PlaceholderScreen}
      options={(props) =>
        creditStackHeaderOptions({ ...creditHelpConfig(props), hideTitle: true, backButtonLikeBack: true })
      }
    />
    <Screen
      name={Routes.HelpDetail}
      component={PlaceholderScreen}
      options={cardHeader({ hideTitle: true, backButtonLikeBack: true })}
    />
  </Group>
);
