/*
 * Shows size entries as a table in a page sheet, with a header row that stays in place above a
 * scrolling body of one row per entry. Row draws both kinds, and the columns line up because the
 * cells of a row share its width equally. The owner opens and closes the sheet through the ref.
 */
import GesturePageSheet, {
  type GesturePageSheetHandle,
} from "@components/DesignSystem/GesturePageSheet/GesturePageSheet";
import { Text } from "@components/DesignSystem/Text/Text";
import type { SizeGuideEntry } from "@domain/product/Product";
import { tailwind } from "@lib/pure/tailwind";
import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";
import { SheetTitle } from "./SheetTitle";
import { useSheetRoom } from "./useSheetRoom";

type SizeGuideSheetProps = {
  ref?: Ref<GesturePageSheetHandle>;
  data: readonly SizeGuideEntry[];
  /** The back button was pressed: its owner closes the sheet. */
  onClose: () => void;
};

/** Each size beside what other countries call it. */
export function SizeGuideSheet({ ref, data, onClose }: SizeGuideSheetProps) {
  const { t } = useTranslation();
  // Caps the title and the table together. The table and its scroll view may shrink, so a long
  // guide scrolls instead of outgrowing the sheet.
  const maxHeight = useSheetRoom();
  const title = t("pdp.sizeGuide.title");
  // The first entry's hints name the columns for all rows, cut to three characters: "Italia"
  // becomes "Ita", shown in capitals. Cells are placed by position, so each entry must list its
  // hints in the same order. Without entries the MEX column stands alone.
  const countries = data[0]?.hints?.map(({ country }) => country?.slice(0, 3)) ?? [];

  return (
    <GesturePageSheet ref={ref} adjustToContentHeight testId="size_guide_sheet" aria-label={title}>
      <View style={{ maxHeight }}>
        <SheetTitle
          title={title}
          testID="size_guide_panel_title"
          onBackPress={onClose}
          backTestID="size_guide_sheet_back_button"
        />
        <View role="table" aria-label={title} style={tailwind`shrink px-4 pt-2 pb-6`}>
          <Row role="columnheader" cells={["MEX", ...countries]} />
          <ScrollView style={tailwind`shrink grow-0`}>
            {data.map(({ name, hints }) => (
              <Row key={name} role="cell" cells={[name, ...(hints ?? []).map(({ size }) => size)]} />
            ))}
          </ScrollView>
        </View>
      </View>
    </GesturePageSheet>
  );
}

type RowProps = { role: "columnheader" | "cell"; cells: (string | null | undefined)[] };

/**
 * A null cell is drawn empty and keeps its column. A missing one would widen the others and break
 * the line-up with the header.
 */
function Row({ role, cells }: RowProps) {
  // The header alone draws a top border; the row adds the left one and each cell its right and
  // bottom, so no line is drawn twice.
  const isHeader = role === "columnheader";
  return (
    <View
      role="row"
      style={tailwind.style("flex-row border-l border-gray16", isHeader && "border-t bg-gray1")}
    >
      {cells.map((cell, column) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is known by its column
          key={column}
          role={role}
          style={tailwind`min-h-[44px] flex-1 items-center justify-center border-b border-r border-gray16 px-1`}
        >
          <Text fontWeight={isHeader ? "medium" : "regular"} className="w-full text-center uppercase">
            {cell}
          </Text>
        </View>
      ))}
    </View>
  );
}
