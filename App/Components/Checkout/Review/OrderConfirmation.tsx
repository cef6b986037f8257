/*
 * Covers the screen with thanks for an order, on a picture dimmed by a translucent layer. Closing,
 * tracking the order and reaching support are only passed on to the owner's callbacks: the
 * component holds no state and doesn't navigate by itself. The check mark sits in four nested
 * circles that shrink inwards and so look like rings.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import type { PropsWithChildren } from "react";
import { ImageBackground, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { Button } from "../../DesignSystem/Legacy/Button";
import { Pressable } from "../../DesignSystem/Pressable/Pressable";
import { Text } from "../../DesignSystem/Text/Text";

/**
 * Every callback is optional, and none of them decides what is drawn: a control without its
 * callback still shows.
 */
type OrderConfirmationProps = {
  onClose?: () => void;
  onTrackOrder?: () => void;
  onReachUs?: () => void;
};

/** Thanks for an order, over the whole screen. */
export function OrderConfirmation({ onClose, onTrackOrder, onReachUs }: OrderConfirmationProps) {
  // Each level from the safe area down to the texts has to grow. That gives justify-between spare
  // height to spread the thanks, the button and the support link; without it on one level, the
  // content below would shrink to its own height. The layer over the picture has an opacity of
  // 0.8, so a fifth of the picture comes through.
  return (
    <SafeAreaView style={tailwind`grow bg-[rgb(100,101,101)]`}>
      <ImageBackground
        source={require("@images/order-confirmation-bg.png")}
        resizeMode="cover"
        imageStyle={tailwind`h-full w-full`}
        style={tailwind`grow`}
      >
        <View style={tailwind`grow bg-[rgba(100,101,101,0.8)] p-[10px]`}>
          <Pressable
            accessibilityLabel="Close"
            activeOpacity={1}
            onPress={onClose}
            style={tailwind`self-end`}
          >
            <Icons.CloseCircle width={20} height={20} color={Colors.white} />
          </Pressable>
          <View style={tailwind`items-center`}>
            <Circle size={250} color="rgba(128, 129, 129, 0.6)">
              <Circle size={200} color="rgba(90, 90, 91, 0.5)">
                <Circle size={150} color="rgba(76, 77, 77, 0.4)">
                  <Circle size={100} color="rgba(67, 68, 67, 0.3)">
                    <Icons.CheckMark width={50} height={50} color={Colors.cyan} />
                  </Circle>
                </Circle>
              </Circle>
            </Circle>
          </View>
          <View style={tailwind`grow justify-between gap-6 pt-6`}>
            <View style={tailwind`items-center gap-2`}>
              <Text role="heading" fontWeight="bold" className="text-lg text-white">
                THANK YOU
              </Text>
              <Text className="text-center text-white">Your payment has proccessed successfully</Text>
            </View>
            <Button title="TRACK MY ORDER" onPress={onTrackOrder} containerStyle={tailwind`column`} />
            <View style={tailwind`items-center`}>
              <Text className="text-white">Need support?</Text>
              <Button
                type="clear"
                title="Reach us here"
                titleStyle={{ color: Colors.cyan }}
                onPress={onReachUs}
              />
            </View>
          </View>
        </View>
      </ImageBackground>
    </SafeAreaView>
  );
}

/**
 * One size serves as both width and height, which keeps the rounded shape a circle and not a pill.
 */
type CircleProps = PropsWithChildren<{ size: number; color: string }>;

/**
 * Centres its children, so nesting makes concentric rings: 200 within 250 leaves a ring 25 wide.
 * The colours are translucent and each circle is painted over those around it, so their tints add
 * up towards the middle.
 */
const Circle = ({ size, color, children }: CircleProps) => (
  <View
    style={[
      tailwind`items-center justify-center rounded-full`,
      { width: size, height: size, backgroundColor: color },
    ]}
  >
    {children}
  </View>
);
