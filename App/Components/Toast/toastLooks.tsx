/*
 * Gives the toast library one renderer for each kind of message. The table of looks holds what
 * differs between kinds, and a single Message component draws them all from it. The library passes
 * the text and the visibility at the time of showing; the look is bound beforehand. In a browser
 * the two file pictures are also rendered hidden in advance.
 */
import { tailwind } from "@lib/pure/tailwind";
import type { ToastType } from "@lib/ToastHelper";
import { MessageIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes/Icons";
import { Palette } from "@themes/Palette";
import { type ReactNode, useEffect } from "react";
import { AccessibilityInfo, Image, type ImageRequireSource, Platform, View } from "react-native";
import type { ToastConfig, ToastConfigParams } from "react-native-toast-message";
import { Text } from "../DesignSystem/Text/Text";

/**
 * What is left out falls back in Message: no icon, the shared gray box, white text.
 */
type Look = {
  testID: string;
  icon?: ReactNode;
  box?: string;
  text?: string;
  /** A second line, small. */
  note?: string;
};

/**
 * Serves both as props for the drawn icons and as the style of the pictures, so both come out at
 * 20 by 20.
 */
const SIZE = { width: 20, height: 20 };
const picture = (source: ImageRequireSource) => <Image source={source} style={SIZE} />;

/**
 * Keyed by the kinds in ToastType, so a kind added there without a look here does not compile.
 */
const looks: Record<keyof typeof ToastType, Look> = {
  resendCode: { testID: MessageIds.info, icon: <Icons.Resend {...SIZE} color={Palette.white} /> },
  info: { testID: MessageIds.info, icon: picture(require("@images/ic_info_circle_filled.png")) },
  success: { testID: MessageIds.success, icon: <Icons.CheckMark {...SIZE} color={Palette.white} /> },
  textOnly: { testID: MessageIds.success },
  warning: { testID: MessageIds.warning, box: "bg-lightOrange", text: "text-black" },
  debug: {
    testID: MessageIds.warning,
    box: "flex-col items-start border border-dashed bg-lightOrange",
    text: "text-black",
    note: "This is a debug message",
  },
  error: {
    testID: MessageIds.error,
    icon: picture(require("@images/ic_exclamation_triangle_filled.png")),
    box: "bg-lightRed",
    text: "text-service-error",
  },
};

/** A message often tells that there is no network: in a browser, its pictures have to be there before it. */
export const picturesAhead = Platform.OS === "web" && (
  <View style={tailwind`hidden`}>
    {looks.info.icon}
    {looks.error.icon}
  </View>
);

type MessageProps = Look & Pick<ToastConfigParams<unknown>, "text1" | "isVisible">;

function Message({ testID, icon, box, text = "text-white", note, text1 = "", isVisible }: MessageProps) {
  // Speaks when the message becomes visible or its text changes while visible; turning invisible
  // says nothing.
  useEffect(() => {
    // Elsewhere the live region is read aloud.
    if (isVisible && Platform.OS === "ios") AccessibilityInfo.announceForAccessibility(text1);
  }, [isVisible, text1]);

  // While isVisible is false the box is hidden from screen readers, so a message that has gone is
  // not found. The box classes come after the shared ones so that they can replace the gray
  // background.
  return (
    <View
      {...testProperties(MessageIds.container)}
      role="alert"
      aria-live="polite"
      aria-hidden={!isVisible}
      style={tailwind.style("mx-4 flex-row items-center rounded-full bg-gray15 px-5 py-2", box)}
    >
      {icon && <View style={tailwind`mr-1.5`}>{icon}</View>}
      <Text {...testProperties(testID)} maxFontSizeMultiplier={1.5} className={["shrink text-xs", text]}>
        {text1}
      </Text>
      {note && <Text className="text-[6px] leading-[6px] text-gray">{note}</Text>}
    </View>
  );
}

/**
 * The key is the kind: going from an info to an error with the same text mounts a new Message,
 * whose effect runs afresh.
 */
const entries = Object.entries(looks).map(([type, look]) => [
  type,
  ({ text1, isVisible }: ToastConfigParams<unknown>) => (
    <Message key={type} {...look} text1={text1} isVisible={isVisible} />
  ),
]);

/** How each kind of message looks until the content server brings looks of its own. */
export const toastLooks: ToastConfig = Object.fromEntries(entries);
