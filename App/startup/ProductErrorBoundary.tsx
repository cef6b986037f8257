import { forgetAnswers } from "@domain/forgetAnswers";
import i18n from "@locales/i18n";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { Colors, Fonts, Metrics } from "@themes";
import * as SplashScreen from "expo-splash-screen";
import { Component, type PropsWithChildren } from "react";
import { Text, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { ScreenMessage } from "../Components/Contents/ScreenMessage";
import { Button } from "../Components/DesignSystem/Button/Button";
import { hideStartMark } from "./hideStartMark";

/** The last resort, for what fails outside the screens: a message in place of the app, and another try. */
export class ProductErrorBoundary extends Component<PropsWithChildren, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(error: Error) {
    notifyCrashMonitor(error);
    // One of them may be the cause, and would be it again at the next start. What has failed still holds its own.
    setTimeout(forgetAnswers);
    // The app may have failed before there was anything to see.
    SplashScreen.hide();
    hideStartMark();
  }

  override render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <ScreenMessage>
        <View role="alert" style={{ alignItems: "center" }}>
          <Svg width={Metrics.icons.medium} height={Metrics.icons.medium} viewBox="0 0 24 24">
            <Path
              fill={Colors.error}
              d="M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20Zm1 15h-2v-2h2Zm0-4h-2V7h2Z"
            />
          </Svg>
          <Text style={[Fonts.style.regular, { color: Colors.gray }]}>ERROR</Text>
        </View>
        <Button
          title={i18n.t("retry", { defaultValue: "Reintentar" })}
          variant="tertiary"
          onPress={() => this.setState({ hasError: false })}
          containerClassName="mt-6 px-8"
        />
      </ScreenMessage>
    );
  }
}
