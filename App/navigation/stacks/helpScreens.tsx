import { createStackNavigator } from "@react-navigation/stack";
import { HelpContainer } from "../../screens/Help/HelpContainer";
import { HelpDetailContainer } from "../../screens/Help/HelpDetailContainer";
import { NotificationsContainer } from "../../screens/Notifications/NotificationsContainer";
import { creditHelpConfig, creditStackHeaderOptions } from "../headers";
import { creditHeader } from "../headers/creditHeader";
import { Routes } from "../RootNavigation";
import type { HelpParams } from "../routeParams";

const { Group, Screen } = createStackNavigator<HelpParams>();

/** Where the buttons of the store-card headers lead: in every stack of the section, so that the tab stays. */
export const helpScreens = (
  <Group>
    <Screen
      name={Routes.Notifications}
      getComponent={() => NotificationsContainer}
      options={() => creditStackHeaderOptions({ backButtonLikeBack: true })}
    />
    <Screen
      name={Routes.Help}
      getComponent={() => HelpContainer}
      options={(props) =>
        creditStackHeaderOptions({ ...creditHelpConfig(props), hideTitle: true, backButtonLikeBack: true })
      }
    />
    <Screen
      name={Routes.HelpDetail}
      getComponent={() => HelpDetailContainer}
      options={creditHeader({ hideTitle: true, backButtonLikeBack: true })}
    />
  </Group>
);
