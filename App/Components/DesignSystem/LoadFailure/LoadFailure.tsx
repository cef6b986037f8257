/*
 * Chooses between two messages by what React Query knows of the network: offline blames the
 * connection, anything else the server. Trying again is left to the caller.
 */
import { tailwind } from "@lib/pure/tailwind";
import { onlineManager } from "@tanstack/react-query";
import { useSyncExternalStore } from "react";
import { useTranslation } from "react-i18next";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Button } from "../Button/Button";
import { Text } from "../Text/Text";

type LoadFailureProps = { title?: string; onRetry: () => void; style?: StyleProp<ViewStyle> };

/** In place of what could not be loaded: whose fault it is, and another try. */
export function LoadFailure({ title, onRetry, style }: LoadFailureProps) {
  const { t } = useTranslation();
  // Subscribing lets the message change while it is on screen, when the connection drops or
  // returns. The arrow function keeps `isOnline` bound to its manager.
  const isOnline = useSyncExternalStore(onlineManager.subscribe, () => onlineManager.isOnline());
  return (
    <View style={[tailwind`grow items-center justify-center gap-6 p-8`, style]}>
      {!!title && (
        <Text role="heading" className="text-center uppercase">
          {title}
        </Text>
      )}
      <Text role="alert" className="text-center">
        {t(isOnline ? "generic_internal_server_error" : "Network request failed")}
      </Text>
      <Button title={t("retry")} variant="tertiary" onPress={onRetry} containerClassName="px-8" />
    </View>
  );
}
