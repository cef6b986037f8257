import { tailwind } from "@lib/pure/tailwind";
import { type Ref, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { Droplist } from "../DesignSystem/Droplist/Droplist";
import { TextAction } from "../DesignSystem/HeaderButton/TextAction";
import PageSheet, { type PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import type { SelectItem } from "../DesignSystem/SelectField/SelectField.types";

type PointsSelectionSheetProps = {
  ref?: Ref<PageSheetHandle>;
  items: readonly SelectItem[];
  /** Where the wheel starts. */
  selectedValue?: string;
  onDone: (value: string) => void;
  /** The sheet closes, whatever closed it. */
  onClose?: () => void;
};

/** A wheel of cards: the one it shows counts once "done" is pressed. */
export function PointsSelectionSheet(props: PointsSelectionSheetProps) {
  const { ref, items, selectedValue, onDone, onClose } = props;
  const { t } = useTranslation();
  const [value, setValue] = useState(selectedValue);
  // For a value that it doesn't have, the wheel shows its first.
  const shown = items.find((item) => item.value === value) ?? items[0];
  return (
    <PageSheet
      ref={ref}
      withHandle={false}
      adjustToContentHeight
      closeOnOverlayTap={false}
      onClose={onClose}
      aria-label={t("credit.resume.marvosaCards")}
      HeaderComponent={
        <View style={tailwind`flex-row justify-end border-b border-background p-4`}>
          <TextAction title={t("points.done")} onClick={() => shown && onDone(shown.value)} />
        </View>
      }
    >
      <SafeAreaView edges={["bottom"]} style={tailwind`p-4`}>
        <Droplist items={items} selectedValue={shown?.value} onValueChange={setValue} />
      </SafeAreaView>
    </PageSheet>
  );
}
