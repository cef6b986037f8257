/*
 * Catches what its children throw while React renders them or runs their lifecycle and effects,
 * reports it and draws a replacement. Errors in event handlers or in later asynchronous work don't
 * reach it, as with any React error boundary.
 */
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { Fonts } from "@themes/Fonts";
import { Component, type ComponentType, type PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";

type Props = PropsWithChildren<{ ErrorBoundary?: ComponentType }>;

/** Keeps a delivered component's failure to its own place, until that place is mounted anew. */
export class RemoteErrorBoundary extends Component<Props> {
  override state = { hasError: false };

  /**
   * React calls this before it draws again. Nothing sets the state back, so new children alone
   * don't bring the component back.
   */
  static getDerivedStateFromError = () => ({ hasError: true });

  override componentDidCatch(error: unknown) {
    notifyCrashMonitor(error);
  }

  override render() {
    const { ErrorBoundary, children } = this.props;
    if (!this.state.hasError) return children;
    // The replacement is drawn without props, so it isn't told the error.
    if (ErrorBoundary) return <ErrorBoundary />;
    return (
      <View style={styles.place}>
        <Text style={styles.text}>🚨 Oops! Something wrong with this component</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  place: { alignItems: "center", justifyContent: "center" },
  text: { fontFamily: Fonts.type.gothamBook, textAlign: "center" },
});
