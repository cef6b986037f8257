import { analyticsEvents } from "@analytics";
import GesturePageSheet, {
  type GesturePageSheetHandle,
} from "@components/DesignSystem/GesturePageSheet/GesturePageSheet";
import { useFilterSort } from "@domain/filters/useFilterSort";
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { RefineNavigation } from "./RefineNavigation";
import type { Refinements } from "./refineParams";

type RefineSheetProps = {
  ref?: Ref<GesturePageSheetHandle>;
  refinements?: Refinements;
  total: number;
  /** The category that the list was opened with. */
  initialCategoryId?: string;
  /** The products for the current filters are on their way. */
  loading: boolean;
  isImageSearchResults?: boolean;
  analyticsScreenName?: string;
};

/** Narrows a list of products. What is chosen waits until it is saved, also while the sheet is closed. */
export function RefineSheet({
  ref,
  refinements = [],
  isImageSearchResults = false,
  analyticsScreenName,
  ...list
}: RefineSheetProps) {
  const { t } = useTranslation();
  const sheet = useRef<GesturePageSheetHandle>(null);
  const [isThere, setIsThere] = useState(false);
  const { appliedFilters, handleSetFilters, handleClearFilters, handleUndoDraftFilterRefinement } =
    useFilterSort({ isImageSearchResults });

  useImperativeHandle(ref, () => ({
    state: (sheet.current as GesturePageSheetHandle).state,
    open: () => sheet.current?.open(),
    close: () => sheet.current?.close(),
  }));

  function seeResults() {
    analyticsEvents.logEvent("filtrar_productos", {
      screen_name: [analyticsScreenName, "filtrar_productos"].filter(Boolean).join(" | "),
      tipo_filtro: appliedFilters.map(({ name }) => name).join("|"),
      valor_filtro: appliedFilters.map(({ values }) => values.map(({ label }) => label).join(",")).join("|"),
    });
    sheet.current?.close();
    handleSetFilters();
  }

  function clearAll() {
    sheet.current?.close();
    handleClearFilters();
  }

  return (
    <GesturePageSheet
      ref={sheet}
      testId="refinementSheet"
      aria-label={t("filterProducts")}
      onOpen={() => setIsThere(true)}
      onGone={() => setIsThere(false)}
    >
      {/* Made anew for each opening: it starts at the list, and a closed sheet costs the products nothing. */}
      {isThere && (
        <RefineNavigation
          {...list}
          refinements={refinements}
          isImageSearchResults={isImageSearchResults}
          onSavePress={handleSetFilters}
          onSeeAllPress={seeResults}
          onCancelAllPress={clearAll}
          onLeave={handleUndoDraftFilterRefinement}
        />
      )}
    </GesturePageSheet>
  );
}
