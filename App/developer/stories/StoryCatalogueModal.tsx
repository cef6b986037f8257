/*
 * Covers the app with a dialog that slides in from below and holds a title bar, the story
 * container and a Toast of its own. It takes the focus when it mounts and gives it back when it
 * goes. The close button only flips the shared flag; the parent follows that flag and takes the
 * dialog away.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import Toast from "@components/Toast/Toast";
import { tailwind } from "@lib/pure/tailwind";
import { focusOn, keepFocus } from "@platform/focus";
import { Icons } from "@themes/Icons";
import { type ComponentRef, useEffect, useRef } from "react";
import { Pressable, View } from "react-native";
import Animated, { SlideInDown, SlideOutDown } from "react-native-reanimated";
import { SafeAreaView } from "react-native-safe-area-context";
import { StoryContainer } from "./StoryContainer";
import { toggleStoryCatalogue } from "./storyCatalogue";

export default function StoryCatalogueModal() {
  // The focus goes to the dialog's own view: a tabIndex of -1 lets code focus it without making it
  // a stop for the Tab key.
  const view = useRef<ComponentRef<typeof View>>(null);

  // keepFocus runs before focusOn moves the focus, and the function it returns serves as the
  // cleanup. With no dependencies this happens once for each opening.
  useEffect(() => {
    const restoreFocus = keepFocus();
    focusOn(view.current);
    return restoreFocus;
  }, []);

  return (
    <Animated.View
      ref={view}
      role="dialog"
      aria-modal
      aria-label="Stories"
      tabIndex={-1}
      entering={SlideInDown}
      exiting={SlideOutDown}
      style={[tailwind`absolute inset-0 bg-white`, { outlineWidth: 0 }]}
    >
      <SafeAreaView style={tailwind`flex-1`}>
        <View style={tailwind`flex-row items-end justify-between border-b border-gray16`}>
          <Text role="heading" fontWeight="medium" className="px-4 pb-3.5 text-xl">
            Stories
          </Text>
          <Pressable
            role="button"
            aria-label="Close"
            onPress={toggleStoryCatalogue}
            style={tailwind`p-4 pt-12`}
          >
            <Icons.CloseBig />
          </Pressable>
        </View>
        <StoryContainer />
        <Toast />
      </SafeAreaView>
    </Animated.View>
  );
}
