import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { creditStackHeaderOptions } from "@components/Headers/creditHeaderOptions";
import { useRoomForBackLabel } from "@components/Headers/useRoomForBackLabel";
import { useMessages } from "@domain/notifications/useMessages";
import { tailwind } from "@lib/tailwind";
import { PushMessageView } from "@platform/PushMessageView";
import type { ScreenProps } from "@routes/routeParams";
import { useLayoutEffect, useState } from "react";

/** One message of the message centre. */
export function InboxMessageContainer({ navigation, route }: ScreenProps<"InboxMessage">) {
  // Delivered content may open the screen without saying which message.
  const { messageId = "", title: knownTitle } = route.params ?? {};
  const messages = useMessages();
  const title = knownTitle || messages?.find(({ id }) => id === messageId)?.title || "";
  const headerBackTitleVisible = useRoomForBackLabel();
  useLayoutEffect(
    () =>
      navigation.setOptions(
        creditStackHeaderOptions({ title, backButtonLikeBack: true, headerBackTitleVisible }),
      ),
    [navigation, title, headerBackTitleVisible],
  );

  const [failedId, setFailedId] = useState<string>();
  return (
    <ScreenView containerClassName="bg-white">
      {failedId === messageId ? (
        <LoadFailure onRetry={() => setFailedId(undefined)} />
      ) : (
        <PushMessageView
          key={messageId}
          messageId={messageId}
          aria-label={title}
          onClose={navigation.goBack}
          onLoadError={() => setFailedId(messageId)}
          style={tailwind`flex-1`}
        />
      )}
    </ScreenView>
  );
}
