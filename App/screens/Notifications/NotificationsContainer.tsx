/*
 * Lists the customer's messages, opens one on a press, and in edit mode marks or deletes the
 * chosen ones. A single state, the selection, carries both the mode and the choice: it is
 * undefined outside edit mode and an object, perhaps an empty one, within it. Changes go to the
 * push service, and the rows follow through useMessages. The outcome of the last refresh decides
 * what stands in an empty list.
 */
import { AnalyticsScreenNames } from "@analytics";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import { RefreshControl } from "@components/DesignSystem/RefreshControl/RefreshControl";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { creditNotificationRightButtonsConfig } from "@components/Headers/creditHeaderConfigs";
import { creditStackHeaderOptions } from "@components/Headers/creditHeaderOptions";
import { useRoomForBackLabel } from "@components/Headers/useRoomForBackLabel";
import { EmptyNotification } from "@components/Notification/EmptyNotification";
import { NotificationFloatingActions } from "@components/Notification/NotificationFloatingActions";
import { NotificationItem } from "@components/Notification/NotificationItem";
import { tellFailure } from "@domain/clients/tellFailure";
import { useMessages } from "@domain/notifications/useMessages";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { noop } from "@lib/pure/noop";
import { tailwind } from "@lib/pure/tailwind";
import { push } from "@platform/push";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useEffectEvent, useLayoutEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { FlatList, View } from "react-native";
import type { Edge } from "react-native-safe-area-context";

/** The messages that the push service keeps for the customer. */
export function NotificationsContainer({ navigation }: ScreenProps<"Notifications">) {
  const { t } = useTranslation();
  const messages = useMessages();
  // False while the messages are still undefined, so an unknown list isn't taken for an empty one.
  const isEmpty = messages?.length === 0;
  /** By message id. There is one in edit mode only. */
  const [selection, setSelection] = useState<Record<string, boolean>>();
  // An empty object counts as true, so edit mode can start with nothing chosen.
  const edit = !!selection;
  const [refreshing, setRefreshing] = useState(false);
  /** Unknown until the service has been asked. */
  const [isOutOfReach, setOutOfReach] = useState<boolean>();
  useLogScreenAnalytics(AnalyticsScreenNames.Notifications);

  // Both outcomes are turned into a boolean, so a failed refresh doesn't reject and the spinner is
  // taken away in either case.
  const refresh = async () => {
    setRefreshing(true);
    const hasFailed = await push.refreshMessages().then(
      () => false,
      () => true,
    );
    setRefreshing(false);
    setOutOfReach(hasFailed);
    // An empty list shows the failure in its own place, with a way to retry. With rows on the
    // screen there is no such place, so it is told separately.
    if (hasFailed && !isEmpty) tellFailure();
  };

  // An empty list has no way out of edit mode. And there may only be nothing yet, as after the installation.
  const beEmpty = useEffectEvent(() => {
    setSelection(undefined);
    void refresh();
  });
  // Runs when the list becomes empty, not at each render, so a refresh that finds nothing doesn't
  // start the next one. beEmpty is an effect event: it sees the latest refresh without being a
  // dependency.
  useLayoutEffect(() => {
    if (isEmpty) beEmpty();
  }, [isEmpty]);

  const hasMessages = !!messages?.length;
  const headerBackTitleVisible = useRoomForBackLabel();
  // The selection isn't a dependency, so ticking a row doesn't set the header again. That works
  // because the two callbacks set fixed values and read nothing that could be out of date.
  useLayoutEffect(() => {
    navigation.setOptions({
      ...creditStackHeaderOptions({
        title: t(edit ? "credit.header.editNotifications" : "credit.header.notifications"),
        hideBackButton: edit,
        backButtonLikeBack: true,
        headerBackTitleVisible,
        rightButtons: creditNotificationRightButtonsConfig(
          hasMessages,
          edit,
          () => setSelection({}),
          () => setSelection(undefined),
        ),
      }),
      // At large type the title would touch the button's word.
      ...(edit && !headerBackTitleVisible && { headerRightContainerStyle: { minWidth: 104 } }),
    });
  }, [navigation, t, edit, hasMessages, headerBackTitleVisible]);

  /** Nobody waits: the list changes when the message centre has. */
  const changeSelected = (change: (messageId: string) => Promise<void>) => () => {
    // Going by the messages skips ids whose message has gone, and the test skips those that were
    // unticked and hold false. With messages a, b and c and a selection of a: true, b: false, only
    // a is changed. Each change stands alone, so one that fails doesn't stop the others. The
    // selection stays as it is afterwards.
    for (const { id } of messages ?? []) if (selection?.[id]) change(id).catch(noop);
  };

  // Before the first refresh has ended the empty list shows nothing, as neither a failure nor "no
  // messages" would be known to be true yet.
  return (
    <ScreenView containerClassName="bg-background" safeEdges={edges}>
      <FlatList
        data={messages}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <NotificationItem
            data={item}
            edit={edit}
            selected={!!selection?.[item.id]}
            onPress={() => {
              // Not awaited, and a failure is swallowed: the message opens whether or not it could
              // be marked as read.
              push.markRead(item.id).catch(noop);
              navigation.navigate(Routes.InboxMessage, { messageId: item.id, title: item.title });
            }}
            onSelect={(selected) => setSelection((before) => ({ ...before, [item.id]: selected }))}
          />
        )}
        ItemSeparatorComponent={Gap}
        ListEmptyComponent={
          isOutOfReach === undefined ? undefined : isOutOfReach ? (
            <LoadFailure onRetry={refresh} />
          ) : (
            <EmptyNotification />
          )
        }
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
        contentContainerStyle={tailwind`column grow px-4 pb-16 pt-8`}
      />
      {edit && (
        <NotificationFloatingActions
          onSelectAll={() => setSelection(Object.fromEntries((messages ?? []).map(({ id }) => [id, true])))}
          onDelete={changeSelected(push.deleteMessage)}
          onMarkAsRead={changeSelected(push.markRead)}
        />
      )}
    </ScreenView>
  );
}

const edges: Edge[] = ["left", "right", "bottom"];
/**
 * Defined once outside the component: a function made anew in each render would be a new component
 * type to React and remount every separator.
 */
const Gap = () => <View style={tailwind`h-[2px]`} />;
