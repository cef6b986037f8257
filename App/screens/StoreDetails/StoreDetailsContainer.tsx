/*
 * Shows the store found in the route's parameters, or a way to the full list when there is none.
 * The outer component reads the route and logs the view; the inner one draws the store and wires
 * its links to maps, phone and WhatsApp. The presses that it wires for directions, calls and chats
 * go through one wrapper that logs them first. The nearest stores at the end open in this same
 * screen, so its parts must cope with the store changing while they stay mounted.
 */
import { useAnalytics } from "@analytics";
import { Button } from "@components/DesignSystem/Button/Button";
import { Link } from "@components/DesignSystem/Link/Link";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { TouchableOpacityUnderline } from "@components/DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";
import { NoStores } from "@components/StoreLocator/NoStores";
import { StoreAddress } from "@components/StoreLocator/StoreAddress";
import { StorePlaceLink } from "@components/StoreLocator/StorePlaceLink";
import { settings } from "@config/settings";
import { useExternalMapApplications } from "@domain/places/useExternalMapApplications";
import { parseStoreWorkTime, type StoreRecord } from "@domain/stores";
import { useOpenHotlineWhatsapp } from "@hooks/useOpenWhatsappByPhoneNumber";
import { openUrl } from "@lib/links/openUrl";
import { tailwind } from "@lib/pure/tailwind";
import { Picture } from "@platform/Picture";
import { openScreen } from "@routes/openScreen";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { Colors } from "@themes";
import { useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, type ScrollViewInstance, View } from "react-native";
import { HoursSection } from "./HoursSection";
import { NearestStores } from "./NearestStores";

/** One store: where it is, when it is open, and who to talk to. */
export function StoreDetailsContainer({ navigation, route }: ScreenProps<"StoreDetails">) {
  const analytics = useAnalytics();
  // The screen can be opened without parameters; store is then undefined and the fallback is
  // drawn.
  const { store, isSetSearchFromLocation } = route.params ?? {};

  const name = store?.name;
  // Depends on the name, not on the store object, so a new object with the same name isn't logged
  // twice, while moving on to a near store is logged as a new view.
  useEffect(() => {
    if (name) analytics?.logScreenView({ screenName: name });
  }, [analytics, name]);

  // The list is a screen inside the store locator, so it is named in the nested parameters.
  const showAllStores = () => openScreen(navigation, Routes.StoreLocator, { screen: Routes.StoreList });

  return (
    <ScreenView containerClassName="bg-white">
      {store ? (
        <Store
          store={store}
          isSetSearchFromLocation={isSetSearchFromLocation}
          showAllStores={showAllStores}
        />
      ) : (
        <NoStores showAllStores={showAllStores} />
      )}
    </ScreenView>
  );
}

type StoreProps = { store: StoreRecord; isSetSearchFromLocation?: boolean; showAllStores: () => void };

/**
 * Split off so that the hooks for maps and WhatsApp run only when there is a store, and the code
 * below needn't check for it.
 */
function Store({ store, isSetSearchFromLocation, showAllStores }: StoreProps) {
  const { t } = useTranslation();
  const analytics = useAnalytics();
  const scroll = useRef<ScrollViewInstance>(null);
  // Called once here; the opener for places is shared by the store's own link and by the nearest
  // stores.
  const { openLocationInExternalApp, openDirectionInExternalApp } = useExternalMapApplications();
  const openHotline = useOpenHotlineWhatsapp();
  const { name = "", latitude, longitude, phone, store_hours } = store;
  // Without hours the list is empty and both sections below show just their headings. They are
  // given the same list.
  const hours = store_hours ? parseStoreWorkTime(store_hours) : [];

  // Builds a press handler that logs the label with the store's name and then opens the target.
  // Neither is awaited, so a slow log doesn't hold up the opening, and without analytics the
  // target opens all the same. For example, logged("telefono", call) logs "telefono" and then
  // dials.
  const logged = (label: string, open: () => unknown) => () => {
    void analytics?.logInteraction(label, name);
    void open();
  };
  // Needs a phone number: without one the address would read "tel:undefined". Both places that use
  // it are rendered only when the phone is neither missing nor empty.
  const call = () => openUrl(`tel:${phone}`);
  const openPersonalShopper = () => {
    const {
      whatsappSend,
      personalShopperWhatsappPhone: number,
      personalShopperWhatsappText: text,
    } = settings;
    // The text must be encoded, or an ampersand in it would end the parameter early: "a & b"
    // becomes "a%20%26%20b".
    return openUrl(`${whatsappSend}?phone=${number}&text=${encodeURIComponent(text)}&app_absent=0`);
  };
  // Given to the nearest stores as their callback. The scroll view outlives the change of store,
  // so without this the new store would appear at the old position, near the bottom.
  const scrollToTop = () => scroll.current?.scrollTo({ y: 0, animated: true });

  // The coordinates are compared with undefined because 0 is a valid latitude or longitude, and a
  // plain truth test would hide the directions there. The picture uses || instead, so an empty
  // image address also falls back to the general one.
  return (
    <ScrollView ref={scroll} contentContainerStyle={tailwind`column`}>
      <View style={tailwind`h-72`}>
        <Picture source={store.image || settings.noStoreImageUrl} />
      </View>
      <View style={tailwind`gap-3 p-4`}>
        <Text role="heading" fontWeight="medium" className="uppercase">
          {name}
        </Text>
        <StorePlaceLink
          store={store}
          isSetSearchFromLocation={isSetSearchFromLocation}
          iconColor={Colors.black}
          openLocationInExternalApp={openLocationInExternalApp}
        />
        <StoreAddress store={store} />
        {!!phone && <TouchableOpacityUnderline title={phone} onPress={logged("telefono", call)} />}

        <View style={tailwind`mt-7 gap-4`}>
          {latitude !== undefined && longitude !== undefined && (
            <Button
              title={t("storeLocator.getDirections")}
              onPress={logged("como llegar", () => openDirectionInExternalApp(latitude, longitude))}
            />
          )}
          {!!phone && (
            <Button variant="tertiary" title={t("storeLocator.call")} onPress={logged("llame a", call)} />
          )}
        </View>

        <View style={tailwind`mt-6 gap-3`}>
          <Text role="heading" fontWeight="medium">
            WhatsApp
          </Text>
          <TouchableOpacityUnderline title="555MARVOSA" onPress={logged("whatsapp", openHotline)} />
          <Text className="text-sm">{t("storeLocator.whatsApp.hours")}</Text>
        </View>

        <View style={tailwind`mt-6 gap-3`}>
          <Text role="heading" fontWeight="medium">
            {t("storeLocator.personalShopper.title")}
          </Text>
          <Text className="text-sm">{t("storeLocator.personalShopper.text")}</Text>
          <TouchableOpacityUnderline
            title={t("storeLocator.personalShopper.contact")}
            onPress={logged("contacte con un personal shopper", openPersonalShopper)}
          />
        </View>

        <HoursSection title={t("storeLocator.storeHours")} hours={hours} />
        <HoursSection title={t("storeLocator.deliveryCenter")} hours={hours} />

        <View style={tailwind`mt-6 flex-row flex-wrap items-center justify-between gap-3`}>
          <Text fontWeight="medium">{t("storeLocator.deliveryCenter")}</Text>
          <Link
            title={t("storeLocator.viewAllStores")}
            onPress={showAllStores}
            containerClassName="self-center"
          />
        </View>
        <NearestStores
          store={store}
          openLocationInExternalApp={openLocationInExternalApp}
          openCallback={scrollToTop}
        />
      </View>
    </ScrollView>
  );
}
