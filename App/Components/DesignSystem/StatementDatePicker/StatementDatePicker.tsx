import { platformOS } from "@lib/utils/platformOS";
import { Colors } from "@themes/Colors";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useSharedValue } from "react-native-reanimated";
import { SelectFace, titleTo } from "../SelectField/SelectFace";
import { SelectField } from "../SelectField/SelectField";
import type { SelectItem } from "../SelectField/SelectField.types";

type StatementDatePickerProps = {
  data: readonly SelectItem[];
  onSubmit: (date: string | undefined) => void;
};

/** The month of a store-card statement. */
export function StatementDatePicker({ data, onSubmit }: StatementDatePickerProps) {
  const { t } = useTranslation();
  const [date, setDate] = useState<string>();
  const animationText = useSharedValue(0);
  const title = t("credit.datePicker.title");

  const choose = (choice: string) => {
    animationText.set(titleTo(choice !== ""));
    setDate(choice || undefined);
    // The wheel of iOS passes many months on its way; elsewhere a choice is the last word.
    if (choice && !platformOS.isIOS) onSubmit(choice);
  };

  return (
    <SelectField
      title={title}
      titleColor={Colors.black}
      items={data}
      value={date}
      onChoose={choose}
      onClose={() => onSubmit(date)}
    >
      <SelectFace
        title={title}
        choice={date && (data.find(({ value }) => value === date)?.label ?? t("not_selected"))}
        animationText={animationText}
        className="border-gray9 mb-4"
        textClassName="capitalize"
      />
    </SelectField>
  );
}
