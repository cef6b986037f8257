/*
 * Holds the header options of the shopping screens, as constants or, where a title comes from a
 * route, as functions of that route. Many are built by spreading `flat` or
 * `defaultStackScreenOptions` first; a key written later replaces the spread one whole, so the
 * order of keys matters. Titles out of route params pass through `routeTitle`. The logo and the
 * share button have no screen at hand to call, so their presses go out through the shared emitters
 * `logoPress` and `sharePress`.
 */
import { settings } from "@config/settings";
import { decodeEscapes } from "@lib/pure/text/decodeEscapes";
import { testProperties } from "@lib/testProperties";
import { platformOS } from "@lib/utils/platformOS";
import type { StackNavigationOptions } from "@react-navigation/stack";
import { Colors, Fonts, Icons } from "@themes";
import { Text } from "../DesignSystem/Text/Text";
import { BackButton, BagIcon, LogoTitle, SearchIcon, TextTitle } from "./HeaderElements";
import { HeaderRight } from "./HeaderRight";
import { HeaderStyles } from "./HeaderStyles";
import { HeaderTitle } from "./HeaderTitle";
import { logoPress } from "./logoPress";
import { navigatorBackButton } from "./NavigatorBackButton";
import { sharePress } from "./sharePress";
import { TitleIfAny } from "./TitleIfAny";
import { TwoLineTitle } from "./TwoLineTitle";

type TitledRoute = { params?: object };

/** What a link or a caller gave the screen as its title. */
function routeTitle({ params }: TitledRoute) {
  // Params can be absent and are typed as a mere object, hence both checks before the title is
  // read.
  const title = params && "title" in params ? params.title : undefined;
  // "Vestidos%20%26%20faldas" becomes "Vestidos & faldas", while a list or a number gives an empty
  // text. That differs from undefined, for which the navigator would show the route's name
  // instead.
  return typeof title === "string" ? decodeEscapes(title) : "";
}

const flat: StackNavigationOptions = { headerStyle: HeaderStyles.header, headerShadowVisible: false };
const searchAndBag = () => <HeaderRight showSearch showBag />;

/** In a browser the navigator would let a screen grow beyond the window, and no list would scroll. */
const card = { flex: 1 };

export const HiddenHeaderOptions: StackNavigationOptions = { headerShown: false };

/**
 * `ShopOptions` and `SearchOptions` spread this, so a change here reaches them too, except for the
 * keys they set again.
 */
export const defaultStackScreenOptions: StackNavigationOptions = {
  ...flat,
  headerTitle: (props) => <HeaderTitle {...props} />,
  headerTitleAlign: "center",
  headerBackButtonDisplayMode: "minimal",
  headerLeft: navigatorBackButton,
  cardStyle: { ...card, backgroundColor: Colors.screenBackground },
};

/**
 * Built on `flat` and not on `defaultStackScreenOptions`, so a change to those defaults has to be
 * repeated here if it is wanted on white screens.
 */
export const defaultStackScreenOptionsWhite: StackNavigationOptions = {
  ...flat,
  headerTitle: TitleIfAny,
  headerTitleAlign: "center",
  headerTitleStyle: { ...Fonts.style.regular, fontSize: Fonts.size.h4, fontWeight: "400" },
  headerBackButtonDisplayMode: "minimal",
  headerLeft: navigatorBackButton,
  headerBackImage: platformOS.isAndroid
    ? undefined
    : () => <Icons.ChevronLeft color="#181818" style={HeaderStyles.backIcon} />,
  headerTintColor: Colors.black,
  cardStyle: { ...card, backgroundColor: Colors.white },
};

export const HomeOptions: StackNavigationOptions = {
  ...flat,
  headerTintColor: Colors.black,
  headerTitle: () => <LogoTitle onClick={() => logoPress.emit("press")} />,
  // A function that draws nothing keeps the place empty. Without the key, the navigator could put
  // its own back button there.
  headerLeft: () => null,
  headerRight: () => <BagIcon />,
};

/** For the stack of the bag. */
export const ShopOptions: StackNavigationOptions = {
  ...defaultStackScreenOptions,
  headerTintColor: Colors.dark2,
  headerLeft: ({ tintColor }) => <BackButton tintColor={tintColor} />,
};

export const SearchOptions: StackNavigationOptions = {
  ...defaultStackScreenOptions,
  title: "Search",
  headerTitle: (props) => <TwoLineTitle {...props} />,
  headerTitleStyle: HeaderStyles.title,
};

export const SearchResultOptions: StackNavigationOptions = {
  ...flat,
  title: "Search",
  headerTitle: (props) => <TwoLineTitle {...props} />,
  headerTitleStyle: HeaderStyles.title,
  headerTintColor: Colors.dark2,
  headerLeft: ({ tintColor }) => <BackButton tintColor={tintColor} />,
  headerRight: ({ tintColor }) => <SearchIcon tintColor={tintColor} />,
};

export const PLPOptions = ({ route }: { route: TitledRoute }): StackNavigationOptions => ({
  ...flat,
  title: routeTitle(route),
  // The navigator hands the resolved `title` to this function as `children`, so the text from
  // `routeTitle` arrives here without being passed by hand.
  headerTitle: ({ children }) => (
    <Text role="heading" numberOfLines={1} {...testProperties("title1", true)}>
      {children}
    </Text>
  ),
  headerTitleStyle: HeaderStyles.title,
  headerTintColor: Colors.dark1,
  headerLeft: ({ tintColor }) => <BackButton tintColor={tintColor} />,
  headerRight: ({ tintColor }) => <SearchIcon tintColor={tintColor} />,
});

export const ImageSearchResultsOptions: StackNavigationOptions = {
  ...flat,
  headerTitleStyle: HeaderStyles.title,
  headerLeft: () => <BackButton testID="image-search-results-header-back" tintColor={Colors.black} />,
  headerRight: searchAndBag,
};

export const categoryOptions = ({
  categoryRoute,
}: {
  /**
   * The navigator calls an options function with `route`, not with `categoryRoute`, so this one
   * can't be given to a screen as it stands: the caller has to wrap it and choose the route.
   */
  categoryRoute: TitledRoute;
}): StackNavigationOptions => ({
  ...flat,
  title: routeTitle(categoryRoute),
  headerTitle: ({ children }) => <TextTitle testID="title" title={children} />,
  headerTitleAlign: "center",
  headerTitleStyle: HeaderStyles.title,
  headerLeft: () => <BackButton testID="categoryBack" tintColor={Colors.black} />,
  headerRight: searchAndBag,
});

/**
 * The setting is a text, so only exactly "true" turns the floating off. The header then takes up
 * its own room and the product starts below it.
 */
export const floatsOverProduct = settings.isAutomationTest !== "true";

/** The picture of the product goes up to the screen's top, under the buttons. */
const floating: StackNavigationOptions = {
  headerTransparent: true,
  headerStyle: [HeaderStyles.header, { backgroundColor: "transparent" }],
};

/**
 * Spreading `false` adds nothing, so without floating the header keeps the style from `flat`.
 * `floating` has to come after `flat`, or its transparent `headerStyle` would be replaced.
 * `detachPreviousScreen: false` keeps the screen beneath attached while the product is in front.
 */
export const PDPOptions = (): StackNavigationOptions => ({
  ...flat,
  ...(floatsOverProduct && floating),
  title: "",
  headerTitle: TitleIfAny,
  headerTitleStyle: HeaderStyles.title,
  headerTintColor: Colors.dark1,
  headerLeft: ({ tintColor }) => <BackButton testID="pdp-header-back-button" tintColor={tintColor} />,
  headerRight: () => <HeaderRight showShare showSearch showBag onShare={() => sharePress.emit("press")} />,
  animation: platformOS.isIOS ? "default" : "none",
  detachPreviousScreen: false,
});
