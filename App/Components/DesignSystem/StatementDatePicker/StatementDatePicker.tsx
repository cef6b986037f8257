/*
 * Lets the user pick one month from a list and hands its value, or undefined for none, to the
 * caller. A choice goes through `choose`, which moves the title, stores the month and decides
 * whether to submit at once; closing the list submits the stored month in any case. The same month
 * can therefore be submitted twice, so `onSubmit` must bear repeats.
 */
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
  const [isOpen, setIsOpen] = useState(false);
  const animationText = useSharedValue(0);
  const title = t("credit.datePicker.title");

  const choose = (choice: string) => {
    // An empty choice brings the title back to its place as soon as it is made, before anything is
    // submitted.
    animationText.set(titleTo(choice !== ""));
    setDate(choice || undefined);
    // The wheel of iOS passes many months on its way, and may come to rest when its panel has closed.
    const isLast = platformOS.isIOS ? !isOpen : choice !== "";
    // Outside iOS "04-2024" goes out at once, while "" waits for the closing. On iOS a choice made
    // in the open panel waits too, and a late one goes out here.
    if (isLast) onSubmit(choice || undefined);
  };

  return (
    <SelectField
      title={title}
      titleColor={Colors.black}
      items={data}
      value={date}
      onChoose={choose}
      onOpen={() => setIsOpen(true)}
      onClose={() => {
        setIsOpen(false);
        onSubmit(date);
      }}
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
