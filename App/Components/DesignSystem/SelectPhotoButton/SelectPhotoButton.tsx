/*
 * Draws a button with a folding menu of picture sources. The button flips `isOpen`; an effect then
 * moves the shared `height` towards the open height or 0, and the animated style follows it. A
 * press on an entry goes through `choose`, which folds the menu and calls the owner's callback.
 * Opening a picker and keeping the picture are left to the owner.
 */
import { tailwind } from "@lib/pure/tailwind";
import { platformOS } from "@lib/utils/platformOS";
import { useTextScale } from "@platform/textScale";
import { type IconComponent, Icons } from "@themes/Icons";
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { Pressable, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { Button, type ButtonVariant } from "../Button/Button";
import { Text } from "../Text/Text";

type Props = {
  buttonVariants?: ButtonVariant;
  /** Asked for on iOS alone: elsewhere the file picker shows the photos too. */
  onSelectPhoto?: () => void;
  onChooseFile?: () => void;
  /** For a button at the foot of the screen. */
  opensUpwards?: boolean;
};

/** Drops a small menu to pick where the picture comes from. */
export function SelectPhotoButton({ buttonVariants, onSelectPhoto, onChooseFile, opensUpwards }: Props) {
  const { t } = useTranslation();
  const textScale = useTextScale();
  const [isOpen, setIsOpen] = useState(false);
  // While the menu folds, its entries stay displayed until this reaches 0, so the closing can be
  // seen.
  const height = useSharedValue(0);
  // The entry's vertical padding takes 12 + 12 points; the 20 for its line of text grows with the
  // system's text.
  const entryHeight = 24 + 20 * textScale;
  // At a scale of 1 this is 2 × 44 + 1 = 89 on iOS, where the 1 is the line between the entries,
  // and 44 + 1 = 45 elsewhere.
  const openHeight = (platformOS.isIOS ? 2 : 1) * entryHeight + 1;

  // `openHeight` is a dependency so that an open menu follows a change of the text scale.
  useEffect(() => {
    height.value = withTiming(isOpen ? openHeight : 0);
  }, [height, isOpen, openHeight]);

  // Out of sight it must be out of reach of keyboards as well.
  const unfolding = useAnimatedStyle(() => ({
    height: height.value,
    display: height.value > 0 ? "flex" : "none",
  }));

  // Makes the press handler of an entry. The menu folds even when the owner gave no callback.
  const choose = (onChosen?: () => void) => () => {
    setIsOpen(false);
    onChosen?.();
  };

  return (
    <View style={tailwind`z-10`}>
      <Button
        title={t("search.imageSearch.selectPhoto")}
        variant={buttonVariants}
        aria-expanded={isOpen}
        leftIcon={(style) => <Icons.ImageSearch {...style} />}
        onPress={() => setIsOpen(!isOpen)}
      />
      <Animated.View
        style={[
          tailwind`absolute right-0 rounded-lg bg-lightGray2 shadow-lg shadow-onBackground/10`,
          opensUpwards ? tailwind`bottom-14` : tailwind`top-14`,
          unfolding,
        ]}
      >
        <View style={tailwind`flex-1 overflow-hidden rounded-lg`}>
          {platformOS.isIOS && (
            <>
              <Entry
                title={t("imageSearch.photoLibrary")}
                icon={Icons.PhotoLibrary}
                onPress={choose(onSelectPhoto)}
              />
              <View style={tailwind`h-px bg-black opacity-10`} />
            </>
          )}
          <Entry
            title={t("imageSearch.chooseFile")}
            icon={Icons.PhotoFolder}
            onPress={choose(onChooseFile)}
          />
        </View>
      </Animated.View>
    </View>
  );
}

type EntryProps = { title: string; icon: IconComponent; onPress: () => void };

/**
 * JSX takes a lower-case name for a built-in element, hence `Drawing`.
 */
function Entry({ title, icon: Drawing, onPress }: EntryProps) {
  return (
    <Pressable role="button" onPress={onPress} style={tailwind`flex-row items-center px-4 py-3`}>
      <Text numberOfLines={1} className="mr-1 w-40 text-sm">
        {title}
      </Text>
      <Drawing width={20} />
    </Pressable>
  );
}
