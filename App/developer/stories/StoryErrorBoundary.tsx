import { Text } from "@components/DesignSystem/Text/Text";
import { Component, type PropsWithChildren } from "react";

/** A story that breaks takes neither the catalogue nor the app with it. */
export class StoryErrorBoundary extends Component<PropsWithChildren, { error?: Error }> {
  override state: { error?: Error } = {};

  static getDerivedStateFromError(error: Error) {
    return { error };
  }

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    return (
      <Text role="alert" selectable className="p-4 text-service-error">
        {error.stack ?? String(error)}
      </Text>
    );
  }
}
