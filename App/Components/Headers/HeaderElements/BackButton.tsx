import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { platformOS } from "@lib/utils/platformOS";
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { Colors, Icons } from "@themes";
import { useCallback, useEffect, useEffectEvent, useSyncExternalStore } from "react";
import { useTranslation } from "react-i18next";
import { BackHandler, type ColorValue, type PressableProps } from "react-native";
import type { ClassInput } from "twrnc";
import { HeaderPressable } from "../../DesignSystem/HeaderButton/HeaderPressable";
import { Text } from "../../DesignSystem/Text/Text";

type BackButtonProps = {
  /** Replaces going back. */
  onClick?: PressableProps["onPress"];
  /** Told before the screen goes back, by this button or by Android's back key. */
  onGoBack?: () => void;
  /** Shown also where there is nothing to go back to. */
  force?: boolean;
  text?: string;
  tintColor?: ColorValue;
  containerClassName?: ClassInput;
  testID?: string;
};

/** Tells of the back key while the screen is in front. The key itself is left to the navigator. */
function useBackKey(onBack?: () => void) {
  const isFocused = useIsFocused();
  const tell = useEffectEvent(() => onBack?.());

  useEffect(() => {
    if (!platformOS.isAndroid || !isFocused) return;
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
      tell();
      return false;
    });
    return () => subscription.remove();
  }, [isFocused]);
}

/** Read again once the screen is in front: while it is drawn, the tabs still tell how things were before. */
function useCanGoBack() {
  const navigation = useNavigation();
  const subscribe = useCallback((read: () => void) => navigation.addListener("focus", read), [navigation]);
  return useSyncExternalStore(subscribe, navigation.canGoBack);
}

export function BackButton(props: BackButtonProps) {
  const { onClick, onGoBack, force = false, text, tintColor = Colors.black, containerClassName } = props;
  const { t } = useTranslation();
  const navigation = useNavigation();
  const canGoBack = useCanGoBack();
  useBackKey(onGoBack);
  if (!force && !canGoBack) return null;

  const back = t("credit.header.back");
  // Beside the arrow stands where it leads: alone, "Tarjeta *4417" would sound like a button for the card.
  const name = !text || text === back ? back : onClick ? text : `${back}, ${text}`;
  const goBack = () => {
    onGoBack?.();
    navigation.goBack();
  };
  return (
    <HeaderPressable
      accessibilityLabel={name}
      {...testProperties(props.testID ?? "header_back", true)}
      onPress={onClick ?? goBack}
      style={tailwind.style("mx-4 flex-row items-center elevation-10", containerClassName)}
    >
      <Icons.ChevronLeft color={tintColor} style={tailwind`mr-0.5`} />
      {!!text && (
        <Text maxFontSizeMultiplier={1.3} className="pt-0.5 text-sm" style={{ color: tintColor }}>
          {text}
        </Text>
      )}
    </HeaderPressable>
  );
}
