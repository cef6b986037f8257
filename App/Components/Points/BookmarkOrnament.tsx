import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import type { PropsWithChildren } from "react";
import { View } from "react-native";

/** A bookmark, with an icon on it, hangs over the edge of the area that follows. */
export const BookmarkOrnament = ({ children }: PropsWithChildren) => (
  <View style={tailwind`h-14 items-center`}>
    <View style={tailwind`absolute inset-x-0 bottom-0 h-10 bg-background`} />
    <View style={tailwind`absolute top-0`}>
      <Icons.ElementMarvosaPointsBookmark />
    </View>
    <View style={tailwind`absolute top-2.5`}>{children}</View>
  </View>
);
