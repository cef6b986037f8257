import { createContext } from "react";

type AppAround = {
  /** The routes of the tabs' screens in front of which the tab bar slides away. */
  screensWithoutTabBar: readonly string[];
  /** Nobody is signed in. */
  isGuest?: boolean;
  /** Messages in the inbox. */
  unreadCount?: number;
  openImageSearch?: () => void;
};

/** What the kit asks of the app around it, as it knows neither servers nor routes itself. */
export const Surroundings = createContext<AppAround>({ screensWithoutTabBar: [] });
