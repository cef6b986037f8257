/*
 * Turns the state handed in as `points` into one of three views: a loader, a failure with another
 * try, or a header over scrolling children. The header and the scroll view share one animated
 * value, so the header can follow the scroll. The header also opens a card selector, of which
 * there are two, one for Android and one for the other platforms. A choice in either goes out
 * through `onValueChange`, and the new card comes back through `points`.
 */
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import OverlayLoader from "@components/Loader/Loader";
import { HeaderPointsSection } from "@components/Points/HeaderPointsSection";
import { PointsAndroidSelectionSheet } from "@components/Points/PointsAndroidSelectionSheet";
import { PointsSelectionSheet } from "@components/Points/PointsSelectionSheet";
import { platformOS } from "@lib/utils/platformOS";
import { type PropsWithChildren, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { Animated } from "react-native";
import type { PointsCard } from "./usePointsCard";

type PointsFrameProps = PropsWithChildren<{ title: string; points: PointsCard }>;

/** The points of one card, under a title that gives way to them and the way to another card. */
export function PointsFrame({ title, points, children }: PointsFrameProps) {
  if (points.isLoading) {
    return (
      <ScreenView containerClassName="bg-white">
        <OverlayLoader />
      </ScreenView>
    );
  }
  if (points.hasNoList) {
    return (
      <ScreenView containerClassName="bg-white">
        <LoadFailure title={title} onRetry={points.loadList} />
      </ScreenView>
    );
  }
  // The content holds its own hooks and is mounted only past the two checks above. When
  // `isLoading` turns true again it is unmounted, so the scroll position and an open selector
  // start over.
  return (
    <PointsContent title={title} points={points}>
      {children}
    </PointsContent>
  );
}

function PointsContent({ title, points, children }: PointsFrameProps) {
  const { t } = useTranslation();
  const { card, offeredCards, onValueChange } = points;
  // The function makes the value on the first render only, and the header and the scroll view keep
  // the same one from then on.
  const [scrollY] = useState(() => new Animated.Value(0));
  const [isOpenCardSelector, setOpenCardSelector] = useState(false);
  const [isOpenAndroidCardSelector, setOpenAndroidCardSelector] = useState(false);
  const payment = useRef<PageSheetHandle>(null);

  const label = (digits = "") => t("points.card.label", { label: digits });
  const items = offeredCards.map(({ id, maskedCardNumber }) => ({
    value: id,
    label: label(maskedCardNumber ?? ""),
  }));

  const openSelector = () => {
    // The Android sheet is mounted by its flag alone. The other one stays mounted and is opened
    // through its handle; its flag only tells the header.
    if (platformOS.isAndroid) return setOpenAndroidCardSelector(true);
    payment.current?.open();
    setOpenCardSelector(true);
  };

  return (
    <ScreenView containerClassName="bg-white">
      <HeaderPointsSection
        title={title}
        value={label(card?.maskedCardNumber ?? "")}
        cardVariant={card?.cardDescription}
        handleOpenSelector={openSelector}
        isOpenCardSelector={isOpenCardSelector}
        isOpenAndroidCardSelector={isOpenAndroidCardSelector}
        scrollY={scrollY}
      />
      <Animated.ScrollView
        scrollEventThrottle={1}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
          useNativeDriver: false, // it can't change the size of a text
        })}
      >
        {children}
      </Animated.ScrollView>
      {isOpenAndroidCardSelector && (
        <PointsAndroidSelectionSheet
          items={items}
          onDone={(cardId) => {
            setOpenAndroidCardSelector(false);
            onValueChange(cardId);
          }}
          onClose={() => setOpenAndroidCardSelector(false)}
        />
      )}
      <PointsSelectionSheet
        ref={payment}
        items={items}
        selectedValue={card?.id}
        onDone={(cardId) => {
          // The flag isn't lowered here but in `onClose`, which belongs to the sheet.
          payment.current?.close();
          onValueChange(cardId);
        }}
        onClose={() => setOpenCardSelector(false)}
      />
    </ScreenView>
  );
}
