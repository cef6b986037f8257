/*
 * Shows one store with its picture, name, phone and a link to its place, either as a row of a list
 * or as the nearest one to another store. Picture and name both go through openStoreDetailsScreen,
 * which navigates and then runs openCallback; the phone logs the tap and opens a tel: link. The
 * variation decides what stands under the name: a list row sums up the opening hours through
 * WeekHours, a nearest one gives the address.
 */
import { AnalyticsScreenNames, useAnalytics } from "@analytics";
import { settings } from "@config/settings";
import { parseStoreWorkTime, type StoreRecord } from "@domain/stores";
import { useLargeText } from "@hooks/useLargeText";
import { openUrl } from "@lib/links/openUrl";
import { tailwind } from "@lib/pure/tailwind";
import { Picture } from "@platform/Picture";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { Pressable, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { TouchableOpacityUnderline } from "../DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";
import { StoreAddress } from "./StoreAddress";
import { type OpenLocation, StorePlaceLink } from "./StorePlaceLink";

type StoreItemProps = {
  store: StoreRecord;
  variation?: "list-item" | "nearest-item";
  /** The store that a "nearest-item" is near to. */
  currentStoreName?: string;
  /**
   * Lets StorePlaceLink show the store's distance, if it has one, in place of the plain map label.
   */
  isSetSearchFromLocation?: boolean;
  openLocationInExternalApp: OpenLocation;
  /** After the row has opened its store. */
  openCallback?: () => void;
};

export function StoreItem({
  store,
  variation = "list-item",
  currentStoreName,
  isSetSearchFromLocation = false,
  openLocationInExternalApp,
  openCallback,
}: StoreItemProps) {
  const navigation = useNavigation();
  const analytics = useAnalytics();
  const isLarge = useLargeText();
  const isNearest = variation === "nearest-item";
  const { name = "", phone } = store;

  const openStoreDetailsScreen = () => {
    // How far it is from another store tells nothing there.
    const params = { store, isSetSearchFromLocation: isSetSearchFromLocation && !isNearest };
    navigation.navigate(Routes.StoreDetails, params);
    openCallback?.();
  };
  // Reached only through the link that is drawn when there is a phone, so the address cannot read
  // "tel:undefined". Neither call is awaited: the dialler does not wait for the log.
  const handleCallStore = () => {
    void analytics?.logInteraction(`${name}:${phone}`, AnalyticsScreenNames.Stores);
    void openUrl(`tel:${phone}`);
  };

  return (
    <View
      style={tailwind.style(
        "flex-row gap-4 bg-white",
        isNearest ? "mt-6 items-start border-t border-border pt-3" : "items-center",
        // Beside the picture a name would be cut into pieces.
        isLarge && "flex-col items-stretch gap-2",
      )}
    >
      {/* The name beside it does the same for keyboards and screen readers. */}
      <Pressable
        aria-hidden
        tabIndex={-1}
        onPress={openStoreDetailsScreen}
        style={tailwind.style("h-32", !isLarge && "w-1/3 max-w-[128px]")}
      >
        <Picture source={store.image || settings.noStoreImageUrl} />
      </Pressable>
      <View style={tailwind.style("gap-2 py-1 pr-2", isLarge ? !isNearest && "pl-2" : "shrink grow basis-0")}>
        <Pressable
          role="button"
          onPress={openStoreDetailsScreen}
          style={tailwind`min-h-6 flex-row items-center justify-between gap-2`}
        >
          <Text fontWeight="medium" className="min-w-0 shrink text-sm uppercase">
            {name}
          </Text>
          <Icons.ChevronRight width={16} height={16} />
        </Pressable>
        {isNearest ? <StoreAddress store={store} /> : <WeekHours text={store.store_hours} />}
        <View
          style={tailwind.style("gap-2", !isNearest && "flex-row flex-wrap items-center justify-between")}
        >
          {!!phone && <TouchableOpacityUnderline title={phone} onPress={handleCallStore} />}
          <StorePlaceLink
            store={store}
            isSetSearchFromLocation={isSetSearchFromLocation}
            fromStoreName={isNearest ? currentStoreName : undefined}
            openLocationInExternalApp={openLocationInExternalApp}
          />
        </View>
      </View>
    </View>
  );
}

/** The days from Monday to Saturday keep the hours of the first that is open. */
function WeekHours({ text }: { text?: string }) {
  const { t } = useTranslation();
  // Without a text the list is empty and no line is drawn, not even "closed": unknown hours are
  // kept apart from closed days.
  const hours = text ? parseStoreWorkTime(text) : [];
  const closed = t("store.workingHours.closed");
  // Found by its translated name, so parseStoreWorkTime has to name the days with the same texts.
  // If they differed, Sunday would count as one of the other days below.
  const sunday = hours.find(({ day }) => day === t("dayName.sunday"));
  // The first in the parser's order that has a start. With Monday closed and Tuesday open from
  // 11:00 to 20:00, Tuesday's hours stand for the whole line from Monday to Saturday.
  const week = hours.find((day) => day !== sunday && day.start);
  // A week with no open day takes one word instead of two lines. If just one side is open this is
  // passed over: a closed Sunday gets its own line, while closed weekdays get none.
  if (hours.length > 0 && !week && !sunday?.start) return <Text className="text-xs">{closed}</Text>;
  return (
    <View>
      {week && <Text className="text-xs">{t("store.workingHours.monSat", week)}</Text>}
      {sunday && (
        <Text className="text-xs">
          {sunday.start ? t("store.workingHours.sun", sunday) : `${sunday.day}: ${closed}`}
        </Text>
      )}
    </View>
  );
}
