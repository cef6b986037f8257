import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { StackActions } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { Colors } from "@themes";
import { useEffect } from "react";
import { View } from "react-native";
import { DurationCircle } from "./DurationCircle";

const SHORT = 500;

/** Stands between the shop and the store card: the world that was left is gone, the other one opens afresh. */
export function SplashScreen({ navigation, route }: ScreenProps<"Splash">) {
  const { routeName, splashDuration, backgroundColor, message = "" } = route.params ?? {};
  const duration = typeof splashDuration === "number" ? splashDuration : SHORT;
  const isDark = backgroundColor === "black";
  const [paper, ink] = isDark ? [Colors.black, Colors.white] : [Colors.white, Colors.black];

  useEffect(() => {
    const timer = setTimeout(() => {
      if (!routeName && navigation.canGoBack()) return navigation.goBack();
      // With the target it replaces this route, not what a link has laid over it meanwhile.
      navigation.dispatch(({ key }) => ({ ...StackActions.replace(routeName || Routes.Main), target: key }));
    }, duration);
    return () => clearTimeout(timer);
  }, [duration, navigation, routeName]);

  return (
    <ScreenView
      barStyle={isDark ? "light-content" : "dark-content"}
      statusBarBackgroundColor={paper}
      navigationBarBackgroundColor={paper}
      style={{ backgroundColor: paper }}
    >
      <View style={tailwind`-top-px flex-1 items-center justify-center`}>
        {/* The ring starts again together with the timer. */}
        <DurationCircle key={`${routeName} ${duration}`} duration={duration} />
        <Text
          role="status"
          fontWeight="medium"
          className="top-6 px-6 text-center text-sm leading-[22px]"
          style={{ color: ink }}
        >
          {message}
        </Text>
      </View>
    </ScreenView>
  );
}
