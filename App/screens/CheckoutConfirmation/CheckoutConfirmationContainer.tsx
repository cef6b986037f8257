/*
 * Shows the number of the order just placed, with ways to shop on or to open its details. On mount
 * it starts two independent jobs: loading the order for the sheet, and reading the stored number,
 * which decides whether anything is shown. Without a number it goes home. Both ways out first move
 * elsewhere and then pop this screen's stack to the bag.
 */
import { OrderDetailsSheet } from "@components/Checkout/Order/OrderDetailsSheet";
import { Button } from "@components/DesignSystem/Legacy/Button";
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { storedOrderNumber, useCurrentOrder, useGetOrder } from "@domain/checkout/order";
import { tailwind } from "@lib/pure/tailwind";
import { alert } from "@platform/alert";
import { StackActions } from "@react-navigation/native";
import { goHome } from "@routes/linking/actions";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { Colors } from "@themes/Colors";
import { Images } from "@themes/Images";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Image, ScrollView, useWindowDimensions, View } from "react-native";

const capitals = { textTransform: "uppercase" } as const;

/**
 * With "initial: false" the product list is laid over the first screen of its stack instead of
 * becoming the first itself, so "back" from the list leads to Home.
 */
const newProducts = {
  screen: Routes.HomeNavigation,
  params: { screen: Routes.PLP, params: { query: "new" }, initial: false },
} as const;

/** Announces an order of the app's own checkout. */
export function CheckoutConfirmationContainer({ navigation }: ScreenProps<"CheckoutConfirmation">) {
  // The picture takes 65 percent of the window's height, 520 of 800 for example, and follows when
  // the window changes.
  const { height } = useWindowDimensions();
  const sheet = useRef<PageSheetHandle>(null);
  const [orderNumber, setOrderNumber] = useState("");
  const { order } = useCurrentOrder();
  const { mutate: getOrder } = useGetOrder();

  /** The tab of the bag shows the bag again. */
  const clearAway = () => navigation.dispatch(StackActions.popTo(Routes.Bag));

  // As an effect event it sees the current navigation without being a dependency, so the effect
  // below doesn't load the order again on a new render.
  const announce = useEffectEvent((stored?: string) => {
    if (stored) return setOrderNumber(stored);
    // A link has opened it where nothing was ordered.
    navigation.dispatch(goHome());
    // Comes after the move home, so that the bag takes this screen's place behind what the shopper
    // now sees. The same order is kept in continueShopping.
    clearAway();
  });

  // Neither job waits for the other: the number can be on the screen while the sheet's order is
  // still loading.
  useEffect(() => {
    getOrder();
    void storedOrderNumber().then((stored) => announce(stored));
  }, [getOrder]);

  const continueShopping = () => {
    navigation.navigate(Routes.Main, newProducts);
    clearAway();
  };

  const trackDelivery = () =>
    alert("Track delivery", "Add function to track delivery", [
      { text: "Cancel", style: "cancel" },
      { text: "OK" },
    ]);

  // Stays blank while the number is being read, and also when there is none, so that no
  // confirmation flashes up before the move home.
  if (!orderNumber) return <ScreenView />;
  return (
    <ScreenView statusBarBackgroundColor={Colors.dark1} containerClassName="bg-white">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={tailwind`grow`}>
        <View style={{ height: height * 0.65, backgroundColor: Colors.dark1 }}>
          <Image
            source={Images.header_checkout_confirmation}
            resizeMode="cover"
            style={tailwind`h-full w-full`}
          />
          <View style={tailwind`absolute inset-x-0 bottom-0 items-center bg-white/80 px-4 py-6`}>
            <Text role="heading" fontWeight="medium" className="text-center text-lg">
              Your Order Successfully Created
            </Text>
            <Text className="mt-2 text-center">Order No. {orderNumber}</Text>
          </View>
        </View>
        <View style={tailwind`column gap-4 px-4 py-6`}>
          <Button title="Continue Shopping" titleStyle={capitals} onPress={continueShopping} />
          <Button
            type="outline"
            title="View & Trace Order"
            titleStyle={capitals}
            onPress={() => sheet.current?.open()}
          />
        </View>
      </ScrollView>
      <OrderDetailsSheet
        ref={sheet}
        data={order}
        onClose={() => sheet.current?.close()}
        onTrackDelivery={trackDelivery}
      />
    </ScreenView>
  );
}
