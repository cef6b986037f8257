import { tailwind } from "@lib/pure/tailwind";
import { BlurView } from "expo-blur";
import { useEffect, useState } from "react";
import { AccessibilityInfo, Platform, View } from "react-native";

async function isTransparencyReduced() {
  // Android blurs nothing by itself: a veil does there as well.
  if (Platform.OS === "android") return true;
  if (Platform.OS === "web") return matchMedia("(prefers-reduced-transparency: reduce)").matches;
  return AccessibilityInfo.isReduceTransparencyEnabled();
}

/** Takes the eye off the content below; a plain veil for people who ask for less transparency. */
export function Blur() {
  const [isPlain, setPlain] = useState(Platform.OS === "android");
  useEffect(() => {
    isTransparencyReduced().then(setPlain);
  }, []);

  if (isPlain) return <View style={tailwind`absolute inset-0 bg-[rgba(255,255,255,0.6)]`} />;
  return <BlurView tint="light" intensity={25} style={tailwind`absolute inset-0`} />;
}
