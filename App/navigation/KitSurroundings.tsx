/*
 * Gathers the unread count, whether the customer is a guest, the screens without a tab bar and a
 * way to the image search, and hands them through `Surroundings` to what it wraps.
 */
import { Surroundings } from "@components/DesignSystem/Surroundings/Surroundings";
import { useSignedInCustomer } from "@domain/clients/asker";
import { useMessageCenterCount } from "@domain/notifications/messageCenterCount";
import { HIDDEN_TAB_SCREENS, navigationRef, Routes } from "@routes/RootNavigation";
import type { PropsWithChildren } from "react";

/**
 * Goes through the ref, so it needs no `navigation` prop and stays the same function between
 * renders.
 */
const openImageSearch = () => navigationRef.navigate(Routes.ImageSearchOverlay);

/** Answers what the kit's components ask of the app. */
export function KitSurroundings({ children }: PropsWithChildren) {
  const { messageUnreadCount: unreadCount } = useMessageCenterCount();
  const isGuest = !useSignedInCustomer();
  const around = { screensWithoutTabBar: HIDDEN_TAB_SCREENS, isGuest, unreadCount, openImageSearch };
  return <Surroundings value={around}>{children}</Surroundings>;
}
