import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { useMessages } from "@domain/notifications/useMessages";
import { tailwind } from "@lib/tailwind";
import { useScreenTitle } from "@navigation/headers/useScreenTitle";
import type { ScreenProps } from "@navigation/routeParams";
import { PushMessageView } from "@platform/PushMessageView";
import { useState } from "react";

/** One message of the message centre. */
export function InboxMessageContainer({ navigation, route }: ScreenProps<"InboxMessage">) {
  // Delivered content may open the screen without saying which message.
  const { messageId = "", title } = route.params ?? {};
  const messages = useMessages();
  useScreenTitle(navigation, title || messages?.find(({ id }) => id === messageId)?.title || "");

  const [failedId, setFailedId] = useState<string>();
  return (
    <ScreenView containerClassName="bg-white">
      {failedId === messageId ? (
        <LoadFailure onRetry={() => setFailedId(undefined)} />
      ) : (
        <PushMessageView
          key={messageId}
          messageId={messageId}
          onClose={navigation.goBack}
          onLoadError={() => setFailedId(messageId)}
          style={tailwind`flex-1`}
        />
      )}
    </ScreenView>
  );
}
