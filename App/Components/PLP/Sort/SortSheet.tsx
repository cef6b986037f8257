/*
 * Offers the sort options in a sheet as one radio group. A press closes the sheet at once, while
 * the analytics event and the caller's callback wait for a timer, so the heavy work comes after
 * most of the closing. The timer belongs to useHandOver, which drops it when the screen is removed
 * or the component unmounts. Loader and error text appear only while there are no options, so
 * options already there stay usable during a reload.
 */
import { analyticsEvents } from "@analytics";
import GesturePageSheet, {
  type GesturePageSheetHandle,
} from "@components/DesignSystem/GesturePageSheet/GesturePageSheet";
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { Text } from "@components/DesignSystem/Text/Text";
import { SortItem, type SortOption } from "@components/Orders/SortItem";
import { tailwind } from "@lib/pure/tailwind";
import { NavigationContext } from "@react-navigation/native";
import { type Ref, use, useEffect, useImperativeHandle, useRef } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView } from "react-native";
import { useSafeAreaFrame } from "react-native-safe-area-context";

export type SortSheetHandle = Pick<GesturePageSheetHandle, "open" | "close">;

type SortSheetProps = {
  ref?: Ref<SortSheetHandle>;
  data: readonly SortOption[];
  loading?: boolean;
  error?: unknown;
  /** The id of the chosen option. */
  value?: string;
  onSelectSortId?: (option: SortOption) => void;
  analyticsScreenName?: string;
};

/** The sheet is nearly down by then: a list that sorts itself anew doesn't make it stutter. */
const HAND_OVER_DELAY = 280;

export function SortSheet(props: SortSheetProps) {
  const { ref, data, loading, error, value, onSelectSortId, analyticsScreenName } = props;
  const { t } = useTranslation();
  const { height } = useSafeAreaFrame();
  const sheet = useRef<GesturePageSheetHandle>(null);
  const handOver = useHandOver();

  // Passes the calls on when they are made, so the handle works with whatever sheet the inner ref
  // holds then, and does nothing if there is none.
  useImperativeHandle(ref, () => ({
    open: () => sheet.current?.open(),
    close: () => sheet.current?.close(),
  }));

  function choose(option: SortOption) {
    sheet.current?.close();
    // The event and the callback wait together, so a choice that is dropped isn't logged either.
    handOver(() => {
      analyticsEvents.logEvent("ordenar_productos", {
        screen_name: [analyticsScreenName, "ordenar_productos"].filter(Boolean).join(" | "),
        tipo_orden: option.label,
      });
      onSelectSortId?.(option);
    });
  }

  // The list takes the height of its options up to 70% of the frame, 560 of 800 for instance, and
  // scrolls beyond that.
  return (
    <GesturePageSheet ref={sheet} adjustToContentHeight aria-label={t("sortProducts")}>
      <Text role="heading" fontWeight="medium" className="px-4 pt-3 pb-4 text-center uppercase">
        {t("sortProducts")}
      </Text>
      {!data.length && loading && <Loader containerClassName="my-6" />}
      {!data.length && !loading && !!error && (
        <Text className="w-full bg-white py-6 text-center">There was an error sorting options</Text>
      )}
      <ScrollView
        role="radiogroup"
        aria-label={t("sortProducts")}
        showsVerticalScrollIndicator={false}
        style={[tailwind`grow-0`, { maxHeight: height * 0.7 }]}
      >
        {data.map((option) => (
          <SortItem
            key={option.id}
            data={option}
            selectedId={value}
            onSelectSortId={choose}
            containerStyle="border-b border-gray16"
          />
        ))}
      </ScrollView>
    </GesturePageSheet>
  );
}

/** Hands a choice over a little later, unless its screen has been left: the next list would come sorted. */
function useHandOver() {
  // Reading the context directly gives undefined outside a navigator, where useNavigation would
  // throw; hence the optional calls below.
  const navigation = use(NavigationContext);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Listens for beforeRemove as well as cleaning up, since a screen can stay mounted for a while
  // during its leaving transition, long enough for the timer to fire.
  useEffect(() => {
    const cancel = () => clearTimeout(timer.current);
    const stopListening = navigation?.addListener("beforeRemove", cancel);
    return () => {
      stopListening?.();
      cancel();
    };
  }, [navigation]);

  return (finish: () => void) => {
    // A second choice within the delay replaces the first: with presses at 0 and 200 ms, only the
    // later one is handed over, at 480 ms.
    clearTimeout(timer.current);
    timer.current = setTimeout(finish, HAND_OVER_DELAY);
  };
}
