/*
 * Lists the notification components for the story viewer, each with one fixed example and
 * callbacks that do nothing.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import type { ReactNode } from "react";
import { EmptyNotification } from "../EmptyNotification";
import { NotificationFloatingActions } from "../NotificationFloatingActions";
import { NotificationItem } from "../NotificationItem";

/**
 * Takes a function rather than an element, so the example is made only when the story renders. The
 * class name can give the container a height, which the floating bar needs: being positioned
 * absolutely, it adds none of its own.
 */
const story = (example: () => ReactNode, containerClassName?: string) => () => (
  <Story>
    <UseCase text="Default" containerClassName={containerClassName}>
      {example()}
    </UseCase>
  </Story>
);

export default {
  group: "Notification",
  stories: {
    EmptyNotification: story(() => <EmptyNotification />),
    NotificationFloatingActions: story(
      () => <NotificationFloatingActions onSelectAll={noop} onDelete={noop} onMarkAsRead={noop} />,
      "h-24",
    ),
    NotificationItem: story(() => (
      <NotificationItem
        data={{ id: "1", title: "Tu estado de cuenta está listo", sentDate: Date.now(), isRead: false }}
        edit={false}
        selected={false}
        onPress={noop}
        onSelect={noop}
      />
    )),
  },
} satisfies StoryFile;
