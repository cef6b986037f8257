/*
 * Shows one message from the inbox, looked up by id in the list that useMessages keeps. Until the
 * message is found a loader stands there, and hasMessage is asked whether it exists at all. A
 * failure is remembered as the id it belongs to, so another id starts without it. Retrying clears
 * that id, which either asks again or mounts the message view anew.
 */
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { creditStackHeaderOptions } from "@components/Headers/creditHeaderOptions";
import { useRoomForBackLabel } from "@components/Headers/useRoomForBackLabel";
import OverlayLoader from "@components/Loader/Loader";
import { hasMessage } from "@domain/notifications/inbox";
import { useMessages } from "@domain/notifications/useMessages";
import { tailwind } from "@lib/pure/tailwind";
import { PushMessageView } from "@platform/PushMessageView";
import type { ScreenProps } from "@routes/routeParams";
import { useEffect, useLayoutEffect, useState } from "react";

/** One message of the message centre, for whom it was written to. */
export function InboxMessageContainer({ navigation, route }: ScreenProps<"InboxMessage">) {
  // Delivered content may open the screen without saying which message.
  const { messageId = "", title: knownTitle } = route.params ?? {};
  const message = useMessages()?.find(({ id }) => id === messageId);
  // The title stays empty until the message is found, even if the route brought one. After that
  // the route's title goes before the message's own.
  const title = message ? knownTitle || message.title : "";
  const headerBackTitleVisible = useRoomForBackLabel();
  useLayoutEffect(
    () =>
      navigation.setOptions(
        creditStackHeaderOptions({ title, backButtonLikeBack: true, headerBackTitleVisible }),
      ),
    [navigation, title, headerBackTitleVisible],
  );

  const [failedId, setFailedId] = useState<string>();
  // True both while the list is still unknown and when the message isn't in it. Once the id is
  // marked as failed it turns false, which keeps the effect from asking again until a retry.
  const isMissing = !message && failedId !== messageId;
  useEffect(() => {
    if (!isMissing) return undefined;
    // An answer that arrives after the id has changed or the screen has gone is ignored. If the
    // message does exist, nothing is set: the loader waits for the list to bring it.
    let isCurrent = true;
    void hasMessage(messageId).then((isThere) => isCurrent && !isThere && setFailedId(messageId));
    return () => {
      isCurrent = false;
    };
  }, [isMissing, messageId]);

  return (
    <ScreenView containerClassName="bg-white">
      {failedId === messageId ? (
        <LoadFailure onRetry={() => setFailedId(undefined)} />
      ) : message ? (
        <PushMessageView
          key={messageId}
          messageId={messageId}
          aria-label={title}
          onClose={navigation.goBack}
          onLoadError={() => setFailedId(messageId)}
          style={tailwind`flex-1`}
        />
      ) : (
        <OverlayLoader />
      )}
    </ScreenView>
  );
}
