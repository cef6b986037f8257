import { Surroundings } from "@components/DesignSystem/Surroundings/Surroundings";
import { useMessageCenterCount } from "@domain/notifications/messageCenterCount";
import { HIDDEN_TAB_SCREENS, navigationRef, Routes } from "@routes/RootNavigation";
import type { PropsWithChildren } from "react";

const openImageSearch = () => navigationRef.navigate(Routes.ImageSearchOverlay);

/** Answers what the kit's components ask of the app. */
export function KitSurroundings({ children }: PropsWithChildren) {
  const { messageUnreadCount: unreadCount } = useMessageCenterCount();
  return (
    <Surroundings value={{ screensWithoutTabBar: HIDDEN_TAB_SCREENS, unreadCount, openImageSearch }}>
      {children}
    </Surroundings>
  );
}
