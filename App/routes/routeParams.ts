import type { NavigatorScreenParams } from "@react-navigation/native";
import type { StackScreenProps } from "@react-navigation/stack";
import type { Routes } from "./names";
import type { Places, StackName, stacks } from "./places";
import type { ScreenParams } from "./screenParams";

export type { LinkedCard, RouteName } from "./screenParams";

type StackOf<Name extends keyof Places> = Places[Name]["in"][number];

/** What the screens of a stack are opened with. */
export type ScreensIn<Stack extends StackName> = Pick<
  ScreenParams,
  { [Name in keyof Places]: Stack extends StackOf<Name> ? Name : never }[keyof Places]
>;

type Holding<Params extends object> = NavigatorScreenParams<Params> | undefined;

export type MainTabParams = {
  HomeNavigation: Holding<ScreensIn<"home">>;
  CategoryNavigation: Holding<ScreensIn<"categories">>;
  [Routes.CreditNavigation]: undefined;
  FavoritesNavigation: Holding<ScreensIn<"favorites">>;
  AccountNavigation: Holding<ScreensIn<"account">>;
  BagNavigation: Holding<ScreensIn<"bag">>;
};
export type CreditTabParams = {
  ResumeNavigation: Holding<ScreensIn<"summary">>;
  [Routes.PaymentsNavigation]: Holding<ScreensIn<"payments">>;
  MainNavigation: undefined;
  CreditMoreNavigation: Holding<ScreensIn<"more">>;
  CreditAccountNavigation: Holding<ScreensIn<"cardAccount">>;
};

/** The root stack: what opens from everywhere. */
export type RootParams = ScreensIn<"root"> & {
  Main: Holding<MainTabParams>;
  Credit: Holding<CreditTabParams>;
};

/** Every route. */
export type RouteParams = ScreenParams & MainTabParams & CreditTabParams & RootParams;

/** A navigation finds its way up: from a stack to its tabs, and from there to the root. */
type FoundFrom<Stack extends StackName> = Stack extends "root"
  ? RootParams
  : RootParams &
      ScreensIn<Stack> &
      ((typeof stacks)[Stack][0] extends typeof Routes.Main ? MainTabParams : CreditTabParams);

/**
 * The props of the screen with this name. Its navigation offers what is found from every stack that holds the screen:
 * "not assignable to parameter" means that the wanted one isn't, and its row in `places.ts` says where it stands.
 */
export type ScreenProps<Name extends keyof ScreenParams> = StackScreenProps<
  Pick<RouteParams, Name | (keyof FoundFrom<StackOf<Name>> & keyof RouteParams)>,
  Name
>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootParams {}
  }
}
