import { focusOn } from "@platform/focus";
import { useFocusEffect } from "@react-navigation/native";
import { type ComponentRef, type PropsWithChildren, useCallback, useRef } from "react";
import { View } from "react-native";

/** The browser draws its own ring in any width. */
const unmarked = { outlineWidth: 0, outlineStyle: "solid" } as const;

/** The heading of a screen that keyboard and screen reader start at: it is heard as soon as the screen shows. */
export function FirstHeading({ children }: PropsWithChildren) {
  const heading = useRef<ComponentRef<typeof View>>(null);
  useFocusEffect(useCallback(() => focusOn(heading.current), []));
  return (
    <View ref={heading} accessible role="heading" tabIndex={-1} style={unmarked}>
      {children}
    </View>
  );
}
