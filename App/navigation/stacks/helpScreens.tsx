/*
 * Builds one group of notification and help screens that a stack places among its own children. It
 * is an element and not a component, because a navigator accepts only screens, groups and
 * fragments as children.
 */
import { creditHelpConfig, creditStackHeaderOptions } from "@components/Headers";
import { creditHeader } from "@components/Headers/creditHeader";
import { createStackNavigator } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { ScreenParams } from "@routes/screenParams";
import { screen } from "../screenLoader";

/**
 * No navigator is drawn from this call. `Group` and `Screen` merely carry props, which the
 * navigator around them reads.
 */
const { Group, Screen } = createStackNavigator<ScreenParams>();

/** Where the buttons of the store-card headers lead: in every stack of the section, so that the tab stays. */
export const helpScreens = (
  <Group>
    <Screen
      name={Routes.Notifications}
      getComponent={screen("NotificationsContainer")}
      options={() => creditStackHeaderOptions({ backButtonLikeBack: true })}
    />
    <Screen
      name={Routes.Help}
      getComponent={screen("HelpContainer")}
      options={(props) =>
        creditStackHeaderOptions({ ...creditHelpConfig(props), hideTitle: true, backButtonLikeBack: true })
      }
    />
    <Screen
      name={Routes.HelpDetail}
      getComponent={screen("HelpDetailContainer")}
      options={creditHeader({ hideTitle: true, backButtonLikeBack: true })}
    />
  </Group>
);
