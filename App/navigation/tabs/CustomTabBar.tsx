/*
 * Turns the state of a tab navigator into a row of buttons and slides that row away while certain
 * screens are in front. Routes are matched with `tabLooks` to decide which get a button, and
 * presses and arrow keys both end in the one `press` from `useTabPress`. The measured height goes
 * back to the navigator through a context.
 */
import { BOTTOM_TAB_BAR_SVG_HEIGHT } from "@components/DesignSystem/ScreenView/useTabBarClearance";
import { useRemoteConfig } from "@config/remoteConfig";
import { useArrowKeys } from "@hooks/useArrowKeys";
import { tailwind } from "@lib/pure/tailwind";
import { outOfReach } from "@platform/focus";
import { MovingView, slide } from "@platform/motion";
import { BottomTabBarHeightCallbackContext, type BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { getFocusedRouteNameFromRoute } from "@react-navigation/native";
import { HIDDEN_TAB_SCREENS, Routes } from "@routes/RootNavigation";
import { memo, use } from "react";
import { View } from "react-native";
import { TabBarBump } from "./TabBarBump";
import { TabBarIcon } from "./TabBarIcon";
import { tabLooks } from "./tabLooks";
import { useTabPress } from "./useTabPress";

/** Below the labels, where the system keeps no room for itself. */
const SMALLEST_MARGIN = 8;

const sliding = slide("250ms");

function TabBar(props: BottomTabBarProps) {
  const { state, descriptors, insets } = props;
  // The memo comparison at the bottom looks at props alone; a change that arrives through a hook
  // in here still redraws the bar.
  const hasStoreCard = useRemoteConfig("ENABLE_CREDIT_SECTION");
  // Undefined where no navigator provides it, hence the optional call in `onLayout`.
  const reportHeight = use(BottomTabBarHeightCallbackContext);
  const press = useTabPress(props);

  const inFront = state.routes[state.index];
  // The name of the nested screen, or undefined while the tab has no nested state or `screen`
  // parameter. The bar then stays visible.
  const screen = inFront && getFocusedRouteNameFromRoute(inFront);
  const isHidden = !!screen && HIDDEN_TAB_SCREENS.includes(screen);
  // Filters and pairs in one pass. A route without a look gets no button, and the card's route
  // needs the remote flag as well.
  const tabs = state.routes.flatMap(({ key, name }) => {
    const look = tabLooks[name];
    const isShown = look && (hasStoreCard || name !== Routes.CreditNavigation);
    return isShown ? { key, name, look } : [];
  });
  // The bag has no button: the keyboard then enters at the first one.
  const entrance = tabs.find(({ key }) => key === inFront?.key) ?? tabs[0];
  // With `choiceFollows` off, the arrows only move the focus; a tab opens on a separate key press.
  const arrowKeys = useArrowKeys(
    tabs.map(({ name }) => name),
    press,
    { choiceFollows: false },
  );

  // Moving the bar down by 200 hides it from sight only, so `outOfReach` goes with it to keep
  // focus away. Just the entrance has `tabIndex` 0, which makes the row a single stop for the Tab
  // key. The bottom padding is the larger of inset and margin: an inset of 34 gives 34, one of 0
  // gives 8.
  return (
    <MovingView
      onLayout={({ nativeEvent }) => reportHeight?.(nativeEvent.layout.height)}
      pointerEvents="box-none"
      style={[
        tailwind`absolute inset-x-0 bottom-0`,
        sliding,
        { transform: [{ translateY: isHidden ? 200 : 0 }] },
      ]}
      {...outOfReach(isHidden)}
    >
      <View
        role="tablist"
        style={[
          tailwind`flex-row items-center justify-evenly border-t border-white6 bg-white`,
          {
            marginTop: hasStoreCard ? BOTTOM_TAB_BAR_SVG_HEIGHT : 0, // browsers report no new height for a padding
            paddingBottom: Math.max(insets.bottom, SMALLEST_MARGIN),
            paddingLeft: insets.left,
            paddingRight: insets.right,
          },
        ]}
      >
        {hasStoreCard && <TabBarBump />}
        {tabs.map(({ key, name, look }) => (
          <TabBarIcon
            key={key}
            route={name}
            onPress={press}
            isSelected={key === inFront?.key}
            testId={`${look.label}_tabItem`}
            title={descriptors[key]?.options.title ?? look.label}
            SelectedIcon={look.SelectedIcon}
            UnselectedIcon={look.Icon}
            isMain={look.isMain}
            tabIndex={key === entrance?.key ? 0 : -1}
            {...arrowKeys(name)}
          />
        ))}
      </View>
    </MovingView>
  );
}

/**
 * The tab bar of both worlds. It lies over the screens, which keep clear of it by the height it reports. The navigator
 * draws it with everything else; it changes with the state alone.
 */
export const CustomTabBar = memo(
  TabBar,
  (former, next) =>
    former.state === next.state &&
    former.descriptors === next.descriptors &&
    (["bottom", "left", "right"] as const).every((side) => former.insets[side] === next.insets[side]),
);
