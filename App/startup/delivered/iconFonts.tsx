/*
 * Offers icon sets under their package names, each fetched when one of its icons first renders. A
 * wrapper turns a dynamic import into a component that can be used at once. The finished map is
 * spread into `dependenciesMap`, so its keys are the names that delivered code imports.
 */
import { type ComponentType, lazy, Suspense } from "react";

type Icon = ComponentType<{ name: string; size?: number; color?: string }>;

/** A font comes with its first icon: all of them are megabytes. */
function iconFont(load: () => Promise<{ default: unknown }>): Icon {
  // Created once per set, outside the returned component: made during a render, it would be a new
  // type each time and lose its loaded state.
  const Loaded = lazy(load as () => Promise<{ default: Icon }>);
  // Without a fallback, the icon's place stays empty until its module is here. A failed import
  // passes through to the nearest error boundary.
  return (props) => (
    <Suspense>
      <Loaded {...props} />
    </Suspense>
  );
}

/**
 * Two keys below share this one, so both names lead to a single load.
 */
const FontAwesome5 = iconFont(() => import("@expo/vector-icons/FontAwesome5"));
const MaterialCommunityIcons = iconFont(() => import("@expo/vector-icons/MaterialCommunityIcons"));

/** For delivered components; the app's own icons are single drawings. */
export const iconFonts = {
  "@expo/vector-icons/AntDesign": iconFont(() => import("@expo/vector-icons/AntDesign")),
  "@expo/vector-icons/Entypo": iconFont(() => import("@expo/vector-icons/Entypo")),
  "@expo/vector-icons/EvilIcons": iconFont(() => import("@expo/vector-icons/EvilIcons")),
  "@expo/vector-icons/Feather": iconFont(() => import("@expo/vector-icons/Feather")),
  "@expo/vector-icons/FontAwesome": iconFont(() => import("@expo/vector-icons/FontAwesome")),
  "@expo/vector-icons/FontAwesome5": FontAwesome5,
  "@expo/vector-icons/FontAwesome5Pro": FontAwesome5,
  "@expo/vector-icons/Fontisto": iconFont(() => import("@expo/vector-icons/Fontisto")),
  "@expo/vector-icons/Foundation": iconFont(() => import("@expo/vector-icons/Foundation")),
  "@expo/vector-icons/Ionicons": iconFont(() => import("@expo/vector-icons/Ionicons")),
  "@expo/vector-icons/MaterialCommunityIcons": MaterialCommunityIcons,
  "@expo/vector-icons/MaterialIcons": iconFont(() => import("@expo/vector-icons/MaterialIcons")),
  "@expo/vector-icons/Octicons": iconFont(() => import("@expo/vector-icons/Octicons")),
  "@expo/vector-icons/SimpleLineIcons": iconFont(() => import("@expo/vector-icons/SimpleLineIcons")),
  "@expo/vector-icons/Zocial": iconFont(() => import("@expo/vector-icons/Zocial")),
};
