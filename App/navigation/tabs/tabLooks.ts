/*
 * Holds the text key and the icons of the tabs of both worlds in one table, looked up by route
 * name. Its annotation allows any string as the key, so a reader must reckon with undefined. The
 * satisfies clause at the end still makes the compiler demand an entry for every tab in both param
 * lists, so a tab without a button is written down as undefined.
 */
import { Routes } from "@routes/RootNavigation";
import type { CreditTabParams, MainTabParams } from "@routes/routeParams";
import { Icons } from "@themes";
import type { IconComponent } from "@themes/Icons";
import { FavoritesIcon } from "./FavoritesIcon";

type TabLook = {
  /**
   * The key of a text, as in "commercial.tab.home", not the text itself.
   */
  label: string;
  Icon: IconComponent;
  /**
   * May be the same as Icon: the two main tabs lead to the other world, so a press on them doesn't
   * select them.
   */
  SelectedIcon: IconComponent;
  /** Stands in the middle, larger, under the bump of the bar. */
  isMain?: boolean;
};

/**
 * Spread into the account tabs of both worlds, which differ only in their labels: a change here
 * shows in both.
 */
const account = { Icon: Icons.Account, SelectedIcon: Icons.AccountSolid };

/** The tabs of both worlds. */
export const tabLooks: Partial<Record<string, TabLook>> = {
  [Routes.HomeNavigation]: {
    label: "commercial.tab.home",
    Icon: Icons.Home,
    SelectedIcon: Icons.HomeSolid,
  },
  [Routes.CategoryNavigation]: {
    label: "commercial.tab.shop",
    Icon: Icons.ShopCategories,
    SelectedIcon: Icons.ShopCategoriesSolid,
  },
  [Routes.CreditNavigation]: {
    label: "commercial.tab.card",
    Icon: Icons.CardInCircle,
    SelectedIcon: Icons.CardInCircle,
    isMain: true,
  },
  [Routes.FavoritesNavigation]: {
    label: "commercial.tab.favorites",
    Icon: FavoritesIcon,
    SelectedIcon: Icons.HeartFill,
  },
  [Routes.AccountNavigation]: { label: "commercial.tab.account", ...account },
  [Routes.BagNavigation]: undefined, // has no button: the bag in the headers leads there

  [Routes.ResumeNavigation]: {
    label: "credit.tab.resume",
    Icon: Icons.ResumeCard,
    SelectedIcon: Icons.ResumeCardFilled,
  },
  [Routes.PaymentsNavigation]: {
    label: "credit.tab.payments",
    Icon: Icons.Payments,
    SelectedIcon: Icons.PaymentsFilled,
  },
  [Routes.MainNavigation]: {
    label: "credit.tab.commercial",
    Icon: Icons.QuickBuy,
    SelectedIcon: Icons.QuickBuy,
    isMain: true,
  },
  [Routes.CreditMoreNavigation]: {
    label: "credit.tab.more",
    Icon: Icons.Other,
    SelectedIcon: Icons.OtherFilled,
  },
  [Routes.CreditAccountNavigation]: { label: "credit.tab.account", ...account },
} satisfies Record<keyof (MainTabParams & CreditTabParams), TabLook | undefined>;
