import * as analytics from "@analytics";
import * as components from "@components";
import * as HeaderElements from "@components/Headers/HeaderElements";
import type { Modules } from "@delivered/evaluate";
import * as domain from "@domain";
import * as product from "@domain/product";
import * as recentlyViewedProducts from "@domain/recentlyViewedProducts";
import * as wishlist from "@domain/wishlist";
import * as actionSheet from "@expo/react-native-action-sheet";
import * as hooks from "@hooks";
import { useOpenLink } from "@hooks/useOpenLink";
import * as whatsapp from "@hooks/useOpenWhatsappByPhoneNumber";
import { tailwind } from "@lib/pure/tailwind";
import * as platformOS from "@lib/utils/platformOS";
import i18n from "@locales/i18n";
import * as MapView from "@platform/MapView";
import * as PagerView from "@platform/PagerView";
import * as navigationElements from "@react-navigation/elements";
import * as navigation from "@react-navigation/native";
import * as RootNavigation from "@routes/RootNavigation";
import * as flashList from "@shopify/flash-list";
import * as storage from "@storage";
import * as themes from "@themes";
import { R } from "@themes/R";
import * as clsx from "clsx";
import * as dateFns from "date-fns";
import * as clipboard from "expo-clipboard";
import * as image from "expo-image";
import * as imagePicker from "expo-image-picker";
import * as gradient from "expo-linear-gradient";
import * as location from "expo-location";
import * as video from "expo-video";
import * as formik from "formik";
import * as i18next from "i18next";
import * as react from "react";
import * as jsxRuntime from "react/jsx-runtime";
import * as reactI18next from "react-i18next";
import * as reactNative from "react-native";
import * as reanimated from "react-native-reanimated";
import * as safeArea from "react-native-safe-area-context";
import * as svg from "react-native-svg";
import * as toastMessage from "react-native-toast-message";
import * as twrnc from "twrnc";
import * as yup from "yup";
import AlertCustom from "./AlertCustom";
import { iconFonts } from "./iconFonts";
import * as Util from "./Util";
import * as utils from "./utils";

type Load = () => unknown;

/** Delivered code also knows some modules by their path from one, two and three folders below. */
const fromBelow = (path: string, load: Load) =>
  Object.fromEntries(["../", "../../", "../../../"].map((up) => [up + path, load]));

const ownModules: Record<string, Load> = {
  "@themes": () => themes,
  ...fromBelow("Themes", () => themes),
  "@themes/R": () => R,
  ...fromBelow("Themes/R", () => R),
  "@locales/i18n": () => i18n,
  "@lib/tailwind": () => tailwind,
  "@lib/utils/AlertCustom": () => AlertCustom,
  ...fromBelow("Lib/utils/AlertCustom", () => AlertCustom),
  "@lib/utils/utils": () => utils,
  ...fromBelow("Lib/utils/utils", () => utils),
  "@lib/utils/platformOS": () => platformOS,
  "@lib/Util": () => Util,
  "@hooks/useOpenLink": () => useOpenLink,
  "@hooks/useOpenWhatsappByPhoneNumber": () => whatsapp,
  "@domain/product": () => product,
  "@domain/recentlyViewedProducts": () => recentlyViewedProducts,
  "@domain/wishlist": () => wishlist,
  "@components": () => components,
  "@navigation/RootNavigation": () => RootNavigation,
  "@navigation/HeaderElements": () => HeaderElements,
  "@storage": () => storage,
  "@domain": () => domain,
  "@hooks": () => hooks,
  "@analytics": () => analytics,
};

/** Those that are required have no types that compile. */
const packages: Record<string, Load> = {
  react: () => react,
  "react/jsx-runtime": () => jsxRuntime,
  "prop-types": () => require("prop-types"),
  "react-native": () => reactNative,
  "react-native-reanimated": () => reanimated,
  "@react-navigation/elements": () => navigationElements,
  "@react-navigation/native": () => navigation,
  "expo-image": () => image,
  "@platform/MapView": () => MapView,
  "@expo/react-native-action-sheet": () => actionSheet,
  "expo-image-picker": () => imagePicker,
  "expo-location": () => location,
  "expo-video": () => video,
  "@platform/PagerView": () => PagerView,
  "react-native-reanimated-carousel": () => require("react-native-reanimated-carousel"),
  "@shopify/flash-list": () => flashList,
  "react-native-toast-message": () => toastMessage,
  "react-native-safe-area-context": () => safeArea,
  "react-native-svg": () => svg,
  "expo-linear-gradient": () => gradient,
  twrnc: () => twrnc,
  clsx: () => clsx,
  formik: () => formik,
  yup: () => yup,
  lodash: () => require("lodash"),
  "date-fns": () => dateFns,
  "expo-clipboard": () => clipboard,
  i18next: () => i18next,
  "react-i18next": () => reactI18next,
};

const getters = Object.entries({ ...ownModules, ...packages }).map(([name, get]) => [
  name,
  { get, enumerable: true },
]);

/**
 * All that delivered components may import, and nothing else: these names are a contract with the content
 * server. So is the form of the code: phones compile it without block scoping (closures in a `for (let …)` all see
 * the last value) and can't compile async generators, so publishers send ES5 loops and no async generators.
 *
 * Behind getters, because the bundler loads a module where it is first used: the start pays for none.
 */
export const dependenciesMap: Modules = Object.defineProperties(
  { ...iconFonts },
  Object.fromEntries(getters),
);
